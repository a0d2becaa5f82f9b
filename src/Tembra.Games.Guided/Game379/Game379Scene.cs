using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game379;

/// <summary>
/// At the lagoon, a monkey asks for a number of coconuts, and the child taps the two trays that hold so many.
/// </summary>
public sealed class Game379Scene() : GuidedScene(379, Setting.Lagoon, new TeenNumbers(level: 3, Pictures.Coconut))
{
    private const float TrayWidth = 3.7f;
    private const float TableTop = -2.4f;

    /// <summary>How many coconuts lie side by side in a heap.</summary>
    private const int HeapWidth = 5;

    /// <summary>How far the crate reaches beyond its trays.</summary>
    private const float Rim = 0.13f;
    private static readonly Sprite Tray = Groups.TenFrame(0);
    private static readonly float Zoom = TrayWidth / Tray.Size.X;

    /// <summary>The pixels from one tray to the one that stands on it.</summary>
    private static readonly float Stacked = Tray.PixelSize.Y - 12;

    private static readonly Sprite Crate = Drawn.Sprite(
        "coconut crate",
        s =>
        {
            var rim = Rim * Screen.PixelsPerUnit;
            var (width, height) = (Zoom * (Tray.PixelSize.X - 12) + 2 * rim, 2 * (Zoom * Stacked + rim));
            s.Shadow(0, height / 2, width * 0.52f);
            s.Bold(Box(-width / 2, -height / 2, width, height, 10), new Ink(Palette.Wood), 5);
        }
    );

    public override Sprite Icon => Pictures.Coconut;
    protected override Line Story => new("The monkey has come to buy coconuts!", "¡El mono vino a comprar cocos!");
    protected override int RoundCount => GP_Game_379ChallengeController.LastChallenge;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        stage.Prop(Layout.Table().Furniture!(stage.Scene.Setting), new Vector2(0, TableTop), order: -8);
        var monkey = stage.Standing(Pictures.Monkey, new Vector2(0, TableTop), size: 2.4f);
        var numbers = stage.Each(round => Holders.SpeechBubbleOf(0).With(round.Lesson.Shown[0]).Fitted(2.1f, 2.1f));
        var number = stage.Prop(numbers[0], new Vector2(0, 0.65f)).Picture();
        number.Alpha = 0;
        var game = stage.Controller(
            new GP_Game_379ChallengeController { middleNumber = number, middleNumberImages = numbers }
        );
        SceneObject[] sides = [Trays(stage, -3.1f), Trays(stage, 3.1f)];
        stage.HowToPlay = Patter.TapIt;
        stage.Intro.After.Signal(game.SwitchSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchFirstMouthResolver);
        // The monkey sits among all that it has asked for last.
        var bought = (int)stage.Rounds[^1].Lesson.Right[0].Value;
        stage.Ending.Before.Show(Heap(stage, bought / 2, -2.9f)).Show(Heap(stage, bought - bought / 2, 2.9f));
        foreach (var round in stage.Rounds)
        {
            var right = round.Number % sides.Length;
            foreach (var (place, side) in sides.Index())
            {
                var choice = place == right ? round.Lesson.Right[0] : round.Lesson.Wrong[0];
                round.Offer(side, choice, place == right).Data.optionSprite = Coconuts((int)choice.Value);
            }

            round.Turns.Add(new Turn(Move.Tap(sides[right]), Move.Tap(sides[1 - right])));
            round.Correct.Before.Play(monkey, Motions.Hop).Sound(Sounds.Giggle);
            if (round.Number == 2)
                round.Prompt.After.Signal(() => game.WiggleOption(right));
        }
    }

    /// <summary>Each layer lies in the gaps of the one below.</summary>
    private static SceneObject Heap(Stage stage, int coconuts, float middle)
    {
        var heap = new SceneObject("Heap", stage.Play).Hidden();
        for (var (layer, laid) = (0, 0); laid < coconuts; layer++)
        for (var place = layer / 2f; place <= HeapWidth - 1 - layer / 2f && laid < coconuts; place++, laid++)
            stage.Prop(
                Pictures.Coconut,
                new Vector2(middle + 0.6f * (place - (HeapWidth - 1) / 2f), TableTop + 0.3f + 0.5f * layer),
                size: 0.66f,
                heap,
                order: 1
            );
        return heap;
    }

    /// <summary>An option whose own picture is the coconuts, over two empty trays.</summary>
    private static SceneObject Trays(Stage stage, float x)
    {
        var holder = new SceneObject("Holder", stage.Play)
        {
            Position = new Vector2(x, TableTop + Rim + Stacked / Screen.PixelsPerUnit * Zoom),
        };
        var option = stage.Prop(Coconuts(0), holder.Position, parent: holder).AsOption();
        foreach (var half in (float[])[0.5f, -0.5f])
        {
            var tray = new SceneObject("Tray", option)
            {
                LocalPosition = Vector2.UnitY * half * Stacked / Screen.PixelsPerUnit * Zoom,
            };
            stage.Prop(Tray, tray.Position, TrayWidth, tray, order: -1).AsFigure().Unseen();
        }

        var crate = new SceneObject("Crate", option);
        stage.Prop(Crate, crate.Position, parent: crate, order: -2).AsFigure().Unseen().OnPlate();
        option.Picture().Alpha = 0;
        return option;
    }

    private static Sprite Coconuts(int count)
    {
        const float Cell = 56;
        return Mounting.Resized(
            Composed.Painted(
                $"{count} coconuts for two trays",
                Tray.PixelSize.X,
                2 * Tray.PixelSize.Y,
                canvas =>
                {
                    for (var place = 0; place < count; place++)
                        canvas.DrawFitted(
                            Pictures.Coconut,
                            Composed.Around(
                                (place % 5 - 2) * Cell,
                                (place / 10 - 0.5f) * Stacked + (place % 10 / 5 - 0.5f) * Cell,
                                46,
                                46
                            )
                        );
                }
            ),
            Zoom
        );
    }
}
