/*
 * Sets up a game in which a wheel is tapped for a numeral and the card with as many dots is
 * dragged into a slot. Build adds an IntroSpinnerHandler to the wheel and a
 * Game_149_ChallengeController to the stage, and gives both their data by challenge. A challenge
 * first plays its instruction section, whose end pauses the timeline through StartTimer; the tap
 * then starts the question, in which the wheel spins and the numeral pops in.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game149;

/// <summary>
/// At the market's fair, a spinner picks a number. The child hands in as many dots, and wins a balloon.
/// </summary>
public sealed class Game149Scene() : ChallengeScene(149, Setting.Market, new MatchTheNumeral(level: 2))
{
    /// <summary>As many as there are colours, so that no two neighbours are alike.</summary>
    private const int Sectors = 7;
    private const float NumberSize = 2.1f;

    private static readonly Vector2 Hub = new(-2.75f, 1.1f);
    private static readonly Vector2 Slot = new(1.4f, 0.33f);
    private static readonly Vector2 Knot = new(4.3f, -1.1f);
    private static readonly Line SpinIt = new(
        "Tap the spinner to get a number.",
        "Toca la ruleta para sacar un número."
    );
    private static readonly Sprite Spinner = Drawn.Sprite(
        "prize spinner",
        s =>
        {
            s.Spinner(140, Sectors);
            s.Bold(Disc(0, 0, 76), Ink.White, 0);
        }
    );
    private static readonly Sprite Pointer = Drawn.Sprite(
        "pointer of a spinner",
        s => s.Bold(Polygon(-19, -34, 19, -34, 0, 12).Rounded(4), Paints.Cobalt, 3)
    );
    private static readonly Sprite Booth = Drawn.Sprite(
        "prize booth",
        s =>
        {
            s.Bold(Tube("M-350 64L-220-124L-90 64", 24), Paints.Timber, 3);
            s.Counter(0, 270, 784, 208, Paints.Lilac);
        }
    );

    public override Sprite Icon => Spinner;
    protected override Line Story => new("Spin and win a bunch of balloons!", "¡Gira y gana un montón de globos!");
    protected override int RoundCount => 6;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rules.isFirstOppTutorial = stage.Rules.isPromptAfterWrongAnswer = true;
        stage.Prop(Booth, new Vector2(0, -0.45f), order: -9);
        var wheel = stage.Prop(Spinner, Hub, size: 4.6f, order: -2).Touchable();
        // Off until AllowSpinnerInput turns it on together with detectInput, so that a tap during
        // the story does nothing.
        wheel.Require<Collider>().Enabled = false;
        stage.Prop(Pointer, Hub + 2.2f * Vector2.UnitY, order: -1);
        // While the host tells of it, the prize is seen there.
        var number = stage.Prop(Pictures.Balloon, Hub, NumberSize);
        var slot = stage.DropZone(Slot, stage.Furniture.Board(200, 200), size: 3);
        stage.Prop(stage.Furniture.Slot(), Slot, size: 2.5f, slot, order: -4);
        stage.Options(
            new()
            {
                Size = new(2.05f),
                Layout = Layout.Row(y: -2.7f, width: 9),
                Children = [],
                Input = () => new Game_149_InteractionManager(),
                DropOn = [slot],
                LeavesPicture = false,
                FreshEachRound = true,
            }
        );

        // The starts go to the handler as jump targets; the sections get their speech and their
        // end in the loop below, once the handler exists.
        var instructions = stage.Each(round => round.Section("spinner"));
        var spinner = wheel.Add(
            new IntroSpinnerHandler { spinerInstructionTime = [.. instructions.Select(section => section.Start)] }
        );
        // The hidden object at the slot is what shows a right drop: the controller gives it the
        // dropped card's picture and hides it when the challenge ends.
        var game = stage.Controller(
            new Game_149_ChallengeController
            {
                targetObj = stage.Prop(stage.Furniture.Slot(), Slot).Hidden(),
                queObj = number,
                questionSprites = stage.Each(round => round.Lesson.Shown[0].Fitted(NumberSize, NumberSize)),
            }
        );
        stage.Intro.End = game.IntroFinished;

        var first = stage.Rounds[0];
        // Leaves the right move alone, because the wrong cards cannot be dragged in challenge 1.
        // Has to come before the tap is inserted at 0, which moves this turn to index 1.
        first.Turns[0] = new Turn(first.Turns[0].Right);
        stage.Rules.tutorialHandObject = DemoHand.Repeating(first.Turns[0].Right);
        foreach (var option in first.Options)
            option.Object.Require<Game_149_InteractionManager>().isObjectForPromptOnly = !option.IsRight;
        foreach (var (round, instruction) in stage.Rounds.Zip(instructions))
        {
            instruction.Speech.Play(wheel, Motions.Pulse).Say(SpinIt);
            instruction.End = spinner.StartTimer;
            // Takes the last numeral away, so that the wheel shows a gap until it is tapped;
            // OnChallengeStarting puts in the new one.
            round.Prepare(() => number.Picture().Sprite = Choices.Gap.Fitted(NumberSize, NumberSize));
            round.Question.Before.Play(wheel, Motions.Spin).Play(number, Motions.PopIn).Sound(Sounds.Spin).Wait(0.8);
            round.Right.Data.shouldStayVisible = false;
            // Goes before the drag. Requiring the pause as well as detectInput makes this move
            // wait for the end of the instruction, although Tap itself accepts a child who is
            // quicker.
            round.Turns.Insert(
                0,
                new Turn(Move.Tap(wheel))
                {
                    When = () => spinner.detectInput && game.timeLineControllerInstance.isTimelinePaused,
                }
            );
        }
        var star = Controls.GoldStar.Fitted(NumberSize, NumberSize);
        stage.Ending.Before.Fade(slot, 0).Signal(() => number.Picture().Sprite = star, "a star instead of a number");
        // Every number stands over its dots.
        stage.Reunites(round => Cards.Blank().With(round.Lesson.Shown[0]), level: -2.68f, step: 1.5f, size: 0.98f);
        stage.Reunites(round => round.Answer, level: -3.74f, step: 1.5f, size: 0.98f);
        // Later balloons get a lower order, 0 down to -5 for six rounds, and so hang behind the
        // earlier ones.
        stage.Earns(
            round => stage.Prop(Balloon(round.Index), Knot, order: -round.Index).Animated(Motions.Sway),
            Sounds.Pop
        );
    }

    /// <summary>Its pivot is the knot of the bunch, which a weight holds down.</summary>
    private static Sprite Balloon(int place) =>
        Drawn.Sprite(
            $"prize balloon {place}",
            s =>
            {
                // Three to a row, the middle one 18 and each further row 62 farther from the knot.
                // Place 0 gives (-48, -176), place 1 gives (0, -194) and place 4 gives (0, -256).
                var (x, y) = (place % 3 * 48 - 48, -176 - place / 3 * 62 - place % 3 % 2 * 18);
                s.TiedBalloon(x, y, 0.46f, Paints.Bright(place));
                s.Bold(Box(-16, -4, 32, 20, 6), Paints.Steel, 3);
            }
        );
}
