/*
 * Lays out the soup game and ties its timeline to the NumeralWriting_3 controller. Build makes one
 * green button that the rounds share and one hidden parent of noodles per round. Ladle fills that
 * parent, registers the button and the letters as options, and hands the numerals to the
 * controller as digits that are not options. The loop over the rounds then hangs the controller's
 * methods on moments of each round, so the controller has to be created before it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game937;

/// <summary>In the kitchen, the child fishes all the numerals out of a bowl of alphabet soup.</summary>
public sealed class Game937Scene() : ChallengeScene(937, Setting.Kitchen, new NumeralsAmongLetters(level: 3))
{
    private const float Cell = 1.9f;
    private const double ShowingTime = 0.1;
    private static readonly Vector2 Middle = new(0, 1.1f);
    private static readonly Color Pasta = Color.Hex("#FFF1C4");

    private static readonly Sprite Broth = Drawn.Sprite(
        "tomato soup",
        s =>
        {
            s.Solid(Oval(0, 4, 372, 198), 0xB93A24, 8);
            s.Flat(Puffs(-322, 10, 11, 318, -14, 11, -4, -176, 9, 6, 184, 9, -150, 6, 8, 154, -2, 8), Paints.Grass);
        }
    );

    public override Sprite Icon => Pictures.Soup;

    protected override Line Story =>
        new("Numbers fell into my alphabet soup!", "¡Se cayeron números en mi sopa de letras!");

    protected override void Build(Stage stage)
    {
        // The controller does its own fading in OnCorrect and FadeOutBowl, so both automatic fades
        // are turned off.
        stage.Effects.shouldWrongAnswerFade = stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Prop(Kitchen.SoupBowl, Middle, order: -9);
        var button = stage.GreenButton().AsOption(new NumeralWriting3_InteractionManager());
        // The mount is what the controller switches on and off as its green button. The pressed
        // button is also a child of it, so both appear and go together.
        var mount = new SceneObject("Button mount", stage.Play) { Position = button.Position };
        button.Reparent(mount);
        var soups = stage.Each(_ => new SceneObject("Noodles", stage.Play).Hidden());
        var reminder = stage.Rounds[0].Section("green button", controller => controller.PromptFinished);
        reminder.Speech.Say(
            new(
                "When you have found all the numbers, press the green button.",
                "Cuando encuentres todos los números, toca el botón verde."
            )
        );
        // The clip bears the name that the controller passes to SetTrigger, so the two must stay
        // the same.
        var puff = new AnimationClip(NumeralWriting_3.PoofTrigger, 0.5f).Cue(
            0.01f,
            cloud => Fx.Poof.PlayAt(cloud.Position)
        );
        var game = stage.Controller(
            new NumeralWriting_3
            {
                digitsLists = stage.Each(round => Ladle(stage, round, soups[round.Index], button)),
                letterIncorrectAudioTimestamps = stage.Each(round => round.Correction(Patter.MoreToFind).Start),
                lettersParent = soups,
                numberClickSound = Sounds.Drip,
                sparkles = Fx.StarBurst.At(Middle),
                greenButton = mount.Hidden().Add(new Animator { States = new AnimationSet(Motions.Breathe) }),
                poofAnimation = new SceneObject("Poof", stage.Play) { Position = button.Position, Active = false }.Add(
                    new Animator { States = new AnimationSet().With(puff) }
                ),
                yellowButton = stage.Prop(Controls.GreenButtonPressed, button.Position, size: 1.66f, mount).Picture(),
                bowlContent = [stage.Prop(Broth, Middle, order: -8).Picture()],
                bowlInitialParticles = [Fx.WaterRipple.At(Middle), Fx.Bubbles.At(Middle)],
                firstButtonPromptTime = reminder.Start,
            }
        );

        foreach (var round in stage.Rounds)
        {
            round.Prepare(game.ResetDigits);
            // Once every digit is found, only the button is left to tap, so the prompt changes to
            // that.
            round.PromptsInstead(Patter.PressGreen, when: game.VerifyAllNumbersSelected);
            round.Question.Before.Signal(game.FadeInBowlContent).Signal(game.PlayStartParticles).Sound(Sounds.Bubbles);
            round.Correct.After.Sound(Sounds.Munch);
            // The wait of 0.5 seconds covers the puff and the fade of the digits, which last as
            // long, before their objects are switched off.
            round
                .Solved.After.Signal(game.FadeOutBowl)
                .Signal(game.PlayPoofAnim)
                .Wait(0.5)
                .Signal(game.TurnOffGreenButton)
                .Signal(game.TurnOffOptions);
            // The lesson's explanation praises a child who has found them.
            round
                .Skip.Speech.Clear()
                .Say(Patter.Together)
                .Signal(game.LeadToAnswer)
                .Wait(ShowingTime)
                .Say(new("These are the numbers.", "Estos son los números."));
        }
        stage.Ending.Before.Signal(game.FadeInBowlContent);
        // Only letters are left in it.
        var letters = stage.Rounds.SelectMany(round => round.Lesson.Wrong).DistinctBy(letter => letter.Value).Take(8);
        // Eight letters at most are taken, because PlaceOf has two rows of four.
        foreach (var (place, letter) in letters.Index())
        {
            var noodle = stage.Prop(Noodle(letter), PlaceOf(place)).Hidden();
            stage.Ending.Before.Enters(noodle);
        }
        // Each numeral is kept once and in rising order, so rounds with 3, 1 and 3 would give 1,
        // 3.
        var fishedOut = stage
            .Rounds.SelectMany(round => round.Lesson.Right)
            .Select(number => (int)number.Value)
            .Distinct()
            .Order();
        stage.Reunites(
            fishedOut.Select(number => Cards.Numeral(number, Hue.Green)),
            level: -4.75f,
            step: 0.9f,
            size: 0.85f
        );
        // Only the first question runs on into this section, whose signal pauses the timeline for
        // the child to try.
        var advice = stage.Rounds[0].Section("how to play", controller => controller.PauseTimeline);
        advice.Speech.Say(new("Tap each number in the soup.", "Toca cada número de la sopa."));
        stage.Rounds[0].Question.RunsOnInto = advice;
    }

    /// <summary>
    /// Places count from 0 along rows of four, and the integer division picks the row. Place 5 is
    /// column 1 of the second row, so it lies at (-0.95, 0.15).
    /// </summary>
    private static Vector2 PlaceOf(int place) => Middle + Cell * new Vector2(place % 4 - 1.5f, 0.5f - place / 4);

    private static Sprite Noodle(Choice sign) => Lettering.Of($"{sign.Value}", Pasta, size: 130);

    /// <summary>
    /// Floats a round's digits and letters in two rows. The button is its first option, and the letters are the rest.
    /// </summary>
    private static DigitsList Ladle(Stage stage, StagedRound round, SceneObject soup, SceneObject button)
    {
        // The button has to be offered before the letters, since the turns below take the option
        // at index 1 for a letter.
        round.Offer(button, round.Lesson.Right[0], isRight: true);
        List<SoupDigitsContainer> digits = [];
        foreach (var (place, choice) in round.Mixed(2 * round.Lesson.Right.Count).Index())
        {
            var at = PlaceOf(place);
            var isDigit = round.Lesson.Right.Contains(choice);
            // The bobbing belongs to this parent, which leaves the noodle's own scale free for
            // LightUp and ResetDigits.
            var drift = new SceneObject("Drift", soup) { Position = at }.Animated(Motions.Bob);
            var noodle = stage.Prop(Noodle(choice), at, parent: drift);
            noodle.Add(new BoxCollider { Size = new(1.6f) });
            // The flag sends a digit's tap to OnNumberInteracted, while a letter's tap is
            // submitted as an answer.
            noodle.AsOption(new NumeralWriting3_InteractionManager { isOptionNumber = isDigit });
            if (isDigit)
                digits.Add(new(noodle, Fx.Splash.At(at)));
            else
                round.Offer(noodle, choice, isRight: false).Data.optionId = round.Options.Count;
        }
        // This needs at least one letter in the round, or the index is out of range. The button's
        // turn comes last because it is right only after all the digits.
        var letter = Move.Tap(round.Options[1].Object);
        round.Turns.AddRange(digits.Select(digit => new Turn(Move.Tap(digit.numberSprite), letter)));
        round.Turns.Add(new Turn(Move.Tap(button)));
        return new([.. digits]);
    }
}
