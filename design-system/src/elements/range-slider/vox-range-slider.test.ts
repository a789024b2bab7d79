/*
 * Browser tests for vox-range-slider, which has a number field for each knob and holds its numbers
 * as one text, such as [0, 2500]. They act on it by typing, tabbing, tapping, touching and setting
 * properties, then compare the value, the texts of the fields and the positions of the knobs. Many
 * turn on the difference between a number that is still being typed, which keeps its text, and one
 * whose field has been left, which is made to fit and written in the page's notation.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, mount, settled } from '../../../test/mount';

type Slider = HTMLVoxRangeSliderElement;

/**
 * The native inputs lie deep: each vox-input-number holds a vox-input-text, which holds the input.
 * The field of the lower knob comes first.
 */
const fieldsOf = (slider: Slider) =>
  [...slider.shadowRoot!.querySelectorAll('vox-input-number')].map((input) =>
    inside<HTMLInputElement>(inside(input, 'vox-input-text'), 'input'),
  );
const textsOf = (slider: Slider) => fieldsOf(slider).map(({ value }) => value);
const knobsOf = (slider: Slider) => [...slider.shadowRoot!.querySelectorAll<HTMLElement>('[role=slider]')];
const positionsOf = (slider: Slider) =>
  knobsOf(slider).map((knob) => Number(knob.getAttribute('aria-valuenow')));

const type = async (field: HTMLInputElement, text: string) => {
  await userEvent.click(field);
  // Selects the old number explicitly, so the text replaces it wherever the click has put the
  // caret.
  field.select();
  await userEvent.keyboard(text);
  await settled();
};

/** Names of the slider's events from now on, with its value at that moment. */
const follow = (slider: Slider) => {
  const heard: string[] = [];
  for (const name of ['voxFocus', 'voxInput', 'voxChange', 'voxBlur']) {
    slider.addEventListener(name, () => heard.push(`${name} ${slider.value}`));
  }
  return heard;
};

const rent = '<vox-range-slider max="2500" multiple-knobs label="Huurprijs"></vox-range-slider>';

describe('vox-range-slider', () => {
  beforeEach(() => {
    // Expected texts such as 2.500 and 12,5 are in Dutch notation, and one test turns the page to
    // rtl, so both settings are renewed before each test.
    document.documentElement.lang = 'nl';
    document.dir = '';
  });

  it('shows its numbers whole where letters alone grow', async () => {
    const slider = await mount<Slider>(
      rent.replace(
        ' ',
        ' style="--vox-typography-body-md-font-size: 40px; --vox-range-slider-input-width: 96px" ',
      ),
    );
    const field = fieldsOf(slider)[1]!;
    // A scrollWidth above the clientWidth would mean that part of the number is cut off.
    expect(field.scrollWidth).toBeLessThanOrEqual(field.clientWidth);
  });

  it('starts with the whole range, and follows its value and bounds', async () => {
    const slider = await mount<Slider>(rent);
    expect([slider.value, textsOf(slider)]).toEqual(['[0, 2500]', ['0', '2.500']]);
    slider.value = '[800,1200]';
    await settled();
    expect([positionsOf(slider), textsOf(slider)]).toEqual([
      [800, 1200],
      ['800', '1.200'],
    ]);
    // The upper knob at 1200 no longer fits and comes down to 1000, while the lower one at 800
    // stays.
    slider.max = 1000;
    await settled();
    expect([slider.value, textsOf(slider)]).toEqual(['[800, 1000]', ['800', '1.000']]);
    // Two values for a single knob make parseRangeValue warn, which is kept out of the test
    // output.
    vi.spyOn(console, 'warn').mockReturnValue();
    slider.multipleKnobs = false;
    await settled();
    expect([positionsOf(slider), textsOf(slider)]).toEqual([[800], ['800']]);
  });

  it.each(['ltr', 'rtl'])(
    'has each knob on its track and below its field on a page that turns %s',
    async (dir) => {
      const slider = await mount<Slider>(rent.replace('max', 'value="[0, 1250]" max'));
      document.dir = dir;
      await settled();
      const track = inside(slider, '.vox-range-slider__slider').getBoundingClientRect();
      // In rtl the track starts at its right end, so the knob at 0 is expected there. The other,
      // at 1250 of 2500, belongs in the middle either way.
      const start = dir === 'rtl' ? track.right : track.left;
      const centres = knobsOf(slider).map((knob) => {
        const { left, width } = knob.getBoundingClientRect();
        return left + width / 2;
      });
      expect(centres[0]).toBeCloseTo(start, 0);
      expect(centres[1]).toBeCloseTo(track.left + track.width / 2, 0);
      const [lower, upper] = fieldsOf(slider).map((field) => field.getBoundingClientRect().left);
      expect(lower! < upper!).toBe(dir === 'ltr');
    },
  );

  it('tells of a knob while a finger moves it and once it stands', async () => {
    const slider = await mount<Slider>('<vox-range-slider max="100" value="50"></vox-range-slider>');
    const heard = follow(slider);
    const target = inside(slider, '.noUi-touch-area');
    const { width } = inside(slider, '.vox-range-slider__slider').getBoundingClientRect();
    const touch = async (name: string, distance: number) => {
      // The distance is a share of the track's width. On a track from 0 to 100, a move of 0.1
      // takes the knob from 50 to 60.
      const touches = [new Touch({ identifier: 1, target, pageX: 200 + distance * width, pageY: 20 })];
      const lists = { touches, targetTouches: touches, changedTouches: touches };
      target.dispatchEvent(
        new TouchEvent(name, { ...lists, bubbles: true, composed: true, cancelable: true }),
      );
      await settled();
    };
    await touch('touchstart', 0);
    await touch('touchmove', 0.1);
    await touch('touchmove', 0.2);
    await touch('touchend', 0.2);
    // Touching alone tells nothing, each move gives a voxInput, and voxChange comes once, when the
    // finger is lifted.
    expect(heard).toEqual(['voxInput 60', 'voxInput 70', 'voxChange 70']);
  });

  it('takes a typed number at once, and makes it fit when the field is left', async () => {
    const slider = await mount<Slider>(rent.replace('max', 'step="100" max'));
    const heard = follow(slider);
    const [, upper] = fieldsOf(slider);
    await type(upper!, '940');
    // While it is typed, 940 counts although it is no multiple of 100. On leaving, 9.4 steps round
    // to 9, which gives 900.
    expect([slider.value, positionsOf(slider)]).toEqual(['[0, 940]', [0, 940]]);
    upper!.blur();
    await settled();
    expect([slider.value, textsOf(slider)]).toEqual(['[0, 900]', ['0', '900']]);
    expect(heard.at(0)).toBe('voxFocus [0, 2500]');
    // The change still carries the number as typed. The fitted one follows as a voxInput, ahead of
    // voxBlur, so whoever listens for the blur finds the final value.
    expect(heard.slice(-3)).toEqual(['voxChange [0, 940]', 'voxInput [0, 900]', 'voxBlur [0, 900]']);
  });

  it('keeps the typed text beyond the end of the track until the field is left', async () => {
    const slider = await mount<Slider>(rent);
    const [lower] = fieldsOf(slider);
    await type(lower!, '3000');
    expect([lower!.value, slider.value]).toEqual(['3000', '[2500, 2500]']);
    // One more digit shows that the text was not rewritten to 2500 in the meantime: it has to
    // become 30000.
    await userEvent.keyboard('0');
    await settled();
    expect([lower!.value, slider.value]).toEqual(['30000', '[2500, 2500]']);
    lower!.blur();
    await settled();
    expect(textsOf(slider)).toEqual(['2.500', '2.500']);
  });

  it('leaves a knob where it was put after its number was typed', async () => {
    const slider = await mount<Slider>(rent);
    const [lower] = fieldsOf(slider);
    await type(lower!, '500');
    // The page moves the knob back while the field still has the focus. Leaving the field must not
    // bring the typed 500 back.
    slider.value = '[0, 2500]';
    await settled();
    lower!.blur();
    await settled();
    expect([slider.value, textsOf(slider)]).toEqual(['[0, 2500]', ['0', '2.500']]);
  });

  // Each row has the keys, the text while typing and the text after leaving. With whole steps
  // 650,50 rounds to 651, and 1,500 is read as a grouped number, not as one and a half.
  it.each([
    ['650,50', '650,50', '651'],
    ['1.500', '1.500', '1.500'],
    ['1,500', '1,500', '1.500'],
    ['1.250,00', '1.250,00', '1.250'],
    ['30000{Backspace}{Backspace}', '300', '300'],
  ])('takes "%s" in place of what was there, as it is typed', async (keys, typed, left) => {
    const slider = await mount<Slider>(rent);
    const [, upper] = fieldsOf(slider);
    await userEvent.tab();
    await userEvent.tab();
    // Splits the keys so that {Backspace} stays one key and everything else goes in a character at
    // a time, with a redraw after each.
    for (const key of keys.match(/\{\w+\}|./g)!) {
      await userEvent.keyboard(key);
      await settled();
    }
    expect(upper!.value).toBe(typed);
    await userEvent.tab();
    await settled();
    // Takes out the grouping point, so 1.500 is compared as 1500.
    const number = Number(left.replace('.', ''));
    expect([upper!.value, slider.value, positionsOf(slider)]).toEqual([left, `[0, ${number}]`, [0, number]]);
  });

  it('has its number selected by the first tap, and sets the caret by the next', async () => {
    const slider = await mount<Slider>(rent.replace('max', 'value="[0, 1500]" max'));
    const [lower, upper] = fieldsOf(slider);
    const tap = async (field: HTMLInputElement) => {
      // Taps at the left edge, so a caret that is set by the tap lands before the first digit.
      await userEvent.click(field, { position: { x: 1, y: 10 } });
      await settled();
    };
    await tap(lower!);
    await tap(upper!);
    await userEvent.keyboard('800');
    // The first tap had selected 1500, so 800 took its place. This one puts the caret in front,
    // and the 1 then makes 1800.
    await tap(upper!);
    await userEvent.keyboard('1');
    await settled();
    expect([upper!.value, slider.value]).toEqual(['1800', '[0, 1800]']);
  });

  it('lets a number be typed whose first digits lie below the other knob or the track', async () => {
    const slider = await mount<Slider>(rent.replace('max', 'min="300" value="[800, 1000]" max'));
    // Pages that keep the value hand it back as they write it.
    slider.addEventListener('voxChange', () => {
      // Parsing and writing again drops the space after the comma, so the slider gets a different
      // text for the same numbers.
      slider.value = JSON.stringify(JSON.parse(slider.value as string));
    });
    const [lower, upper] = fieldsOf(slider);
    await userEvent.click(upper!);
    upper!.select();
    // On the way to 1500 the field reads 1, 15 and 150, all below the minimum of 300 and the lower
    // knob at 800. That knob still has to stand at 800 afterwards.
    for (const digit of '1500') {
      await userEvent.keyboard(digit);
      await settled();
    }
    expect(slider.value).toBe('[800, 1500]');
    // The lower knob goes past the upper one at 1500 and takes it along to 1700.
    await type(lower!, '1700');
    lower!.blur();
    await settled();
    expect([slider.value, textsOf(slider)]).toEqual(['[1700, 1700]', ['1.700', '1.700']]);
  });

  it('reads and writes fractions in the language of the page', async () => {
    const slider = await mount<Slider>(
      '<vox-range-slider max="20" step="0.5" value="12.5"></vox-range-slider>',
    );
    const [field] = fieldsOf(slider);
    expect(field!.value).toBe('12,5');
    // Passing through the field without typing must change neither the text nor the value.
    field!.focus();
    field!.blur();
    await settled();
    expect([field!.value, slider.value]).toEqual(['12,5', '12.5']);
    knobsOf(slider)[0]!.focus();
    // Three steps of 0.5 take 12.5 to 14.
    await userEvent.keyboard('{ArrowRight}{ArrowRight}{ArrowRight}');
    await settled();
    expect([field!.value, slider.value]).toEqual(['14', '14']);
  });

  it('needs text in every field when it is required', async () => {
    const slider = await mount<Slider>(rent.replace('label', 'required label'));
    const [lower] = fieldsOf(slider);
    await type(lower!, '{Backspace}');
    // An empty field leaves the value at its last numbers, so the value alone cannot show that
    // something is missing.
    expect([slider.value, await slider.validate(true)]).toEqual(['[0, 2500]', false]);
    slider.disabled = true;
    expect(await slider.validate()).toBe(true);
    slider.disabled = false;
    // Besides the numbers, reset has to bring back the text of the emptied field, or the slider
    // would stay invalid.
    await slider.reset();
    await settled();
    expect([await slider.validate(), textsOf(slider)]).toEqual([true, ['0', '2.500']]);
  });

  it('goes into its form as one value, made to fit by Enter', async () => {
    const form = await mount(`<vox-form>${rent.replace('label', 'step="50" name="huur" label')}</vox-form>`);
    const slider = form.firstElementChild as Slider;
    const submitted: unknown[] = [];
    // The value is noted at the moment of submitting, which shows that Enter has made it fit by
    // then.
    form.addEventListener('voxSubmit', () => submitted.push(slider.value));
    // Read as 1510, this is 30.2 steps of 50, which round to 30 and give 1500.
    await type(fieldsOf(slider)[0]!, '1,510{Enter}');
    await expect.poll(() => submitted).toEqual(['[1500, 2500]']);
    const inputs = form.shadowRoot!.querySelectorAll<HTMLInputElement>('input[type=hidden]');
    // Both knobs together give one hidden input, not one for each.
    expect([...inputs].map(({ name, value }) => [name, value])).toEqual([['huur', '[1500, 2500]']]);
  });

  it('stands still when its range is empty', async () => {
    // No bounds are given, and both knobs end up at 0 on a range without length.
    const slider = await mount<Slider>('<vox-range-slider multiple-knobs></vox-range-slider>');
    expect([slider.value, textsOf(slider)]).toEqual(['[0, 0]', ['0', '0']]);
  });
});
