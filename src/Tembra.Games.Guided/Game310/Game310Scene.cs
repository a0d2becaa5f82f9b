/*
 * Stages a choice between two trays of coconuts and feeds a monkey after each solved round.
 * Adapted first redraws every choice as a tray with two heaps, and Build then lays out the trays
 * and gives the controller their parents as places for its sparkle. The rest is the monkey's
 * script: it hops at a right answer, munches once the round is solved, and leaves the table before
 * the found trays gather there.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game310;

/// <summary>
/// By the lagoon, a monkey wants so many coconuts, and the child taps the tray whose two heaps make that number.
/// </summary>
public sealed class Game310Scene() : GuidedScene(310, Setting.Lagoon, new NumberPairs(level: 1, Pictures.Coconut))
{
    private const float TableTop = -2.4f;
    private const float Apart = 3.1f;
    private static readonly Vector2 Sand = new(0, -4.7f);

    public override Sprite Icon => Pictures.Coconut;
    protected override Line Story => new("This monkey is hungry for coconuts!", "¡Este mono quiere comer cocos!");

    /// <summary>
    /// Right and wrong choices get the same kind of picture, so the drawing style doesn't tell them
    /// apart.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = [.. round.Right.Select(OnTray)],
            Wrong = [.. round.Wrong.Select(OnTray)],
        };

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = Holders.SpeechBubbleOf(0), Area = Bounds.Around(new(0, 2), new(3.4f, 2.6f)) });
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Brown, 340, 280),
                Size = new(3.8f, 3.2f),
                Layout = Layout.Table(TableTop) with
                {
                    Places = (_, _) => [new(-Apart, TableTop), new(Apart, TableTop)],
                },
            }
        );
        // Places ignores its arguments and gives the same two spots each time, so the parents of
        // the first round's trays can serve the later rounds too.
        var trays = stage.Rounds[0].Options;
        var game = stage.Controller(
            new GP_Game_310_ChallengeController
            {
                LeftAnsContainer = trays[0].Object.Parent!,
                RightAnsContainer = trays[1].Object.Parent!,
            }
        );

        var monkey = stage.Standing(Pictures.Monkey, new Vector2(0, TableTop), size: 2.4f, order: 2);
        // In the end the table belongs to all trays that were right.
        stage.Ending.Before.Move(monkey, Sand, 0.7, hop: 1.5f).Wait(0.7);
        // The trays gather at the monkey's own height, which is why the ending first moves it down
        // to the sand and waits out the 0.7 seconds of the move.
        stage.Reunites(stage.Found(), TableTop, step: 2, size: 1.9f);
        stage.Every(round => round.Correct.Before).Play(monkey, Motions.Hop);
        // The coconut is a child of the monkey, so it goes along with its hops, and its place is
        // worked out from where the monkey stands now. It shows from the end of a solved round
        // until the next question hides it.
        var treat = stage
            .Prop(Pictures.Coconut, monkey.Position + new Vector2(-0.45f, 0.65f), size: 0.75f, monkey, order: 3)
            .Hidden();
        stage.Every(round => round.Question.Before).Hide(treat);
        stage.Every(round => round.Solved.After).Show(treat).Sound(Sounds.Munch).Play(monkey, Motions.Wobble).Wait(0.6);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
    }

    /// <summary>Both heaps as large as a tray takes them, on either side of its ledge.</summary>
    private static Choice OnTray(Choice pair)
    {
        const float Scale = 0.95f;
        // The value must be a pair of ints, or the cast throws. It stays in the choice unchanged,
        // as only the picture is replaced.
        var (first, second) = ((int, int))pair.Value;
        return pair with
        {
            Picture = Composed.Painted(
                $"{first} and {second} coconuts on a tray",
                320,
                240,
                canvas =>
                {
                    Heap(first, -82);
                    Heap(second, 82);
                    // Drawn after the heaps, so the ledge lies on top where they reach the middle.
                    new Sketch(canvas).Line("M0-108V108", new Ink(Palette.Brown), 7);

                    void Heap(int count, float x)
                    {
                        // Two coconuts go in a row, so five make rows of 2, 2 and 1. The box comes
                        // from the heap's own size, so a larger count isn't squeezed into the
                        // space of a smaller one.
                        var heap = Groups.Rows(Pictures.Coconut, count, perRow: 2);
                        var size = heap.PixelSize * Scale;
                        canvas.DrawFitted(heap, Composed.Around(x, 0, size.X, size.Y));
                    }
                }
            ),
        };
    }
}
