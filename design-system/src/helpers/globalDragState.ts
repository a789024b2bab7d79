/**
 * Keeps the current drag in one object shared by whoever imports the instance, so that separate
 * fields can follow the same drag.
 */
export interface DragState {
  dropNode?: string;
  dragNode?: string;
  status?: 'none' | 'dragging' | 'dropped' | 'aborted';
  dragItem?: string;
}

/** What is being dragged from one recipients field to another. */
class GlobalDragState {
  private state: DragState = { status: 'none', dragItem: '' };

  getState() {
    return this.state;
  }

  setState(change: DragState): void;
  setState(key: 'dropNode' | 'status', value?: string): void;
  setState(change: DragState | string, value?: string) {
    // Merges: keys missing from the change keep their value.
    if (typeof change === 'object') Object.assign(this.state, change);
    else if (change === 'dropNode') this.state.dropNode = value;
    else this.state.status = value as DragState['status'];
  }

  resetState() {
    // Replaces the object, so a state fetched earlier no longer follows.
    this.state = { status: 'none' };
  }
}

export const globalDragState = new GlobalDragState();
