/*
 * Builds a game in two steps: the child first drags the frogs of a round into the pond, and is
 * then asked for one more or one less on a number bar. Frogs, bar and number cards are made once
 * and serve all rounds, so each round's Prepare puts the frogs back and its question hides the
 * bar. The controller counts the moved frogs and starts the second prompt, which shows the bar.
 * WriteSwim also scripts the leap that follows the right answer.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game220;

/// <summary>
/// At the pond, the child takes each frog for a swim, and finds one more or one less than that on the number bar.
/// </summary>
public sealed class Game220Scene() : ChallengeScene(220, Setting.Pond, new OneMoreOneLess(level: 2, Pictures.Frog))
{
    private const int Numbers = 7;
    private const float Step = 1.5f;
    private const float FrogSize = 1.3f;
    private const float BarLevel = 2.5f;
    private const float Bank = -0.7f;
    private const double LeapTime = 0.8;

    private static readonly Bounds Pondside = new(new(-4.7f, -3.3f), new(4.7f, 0.2f));
    private static readonly Vector2 Reeds = new(9, 0.6f);
    private static readonly Line MoveThem = new("Drag each frog into the pond.", "Arrastra cada rana al estanque.");

    private static readonly Sprite Bar = Drawn.Sprite(
        "number bar on posts",
        s =>
        {
            s.Bold(Forms.Box(400, 0, 20, 236, 6).Paired, new Ink(Palette.Brown), 3);
            s.Bold(Forms.Box(-440, -70, 880, 144, 22), new Ink(Palette.Wood), 6);
        }
    );

    public override Sprite Icon => Pictures.Frog;

    protected override Line Story => new("The frogs want to go for a swim!", "¡Las ranas quieren ir a nadar!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.NeverFadesOptions();
        var bar = stage.Prop(Bar, new Vector2(0, BarLevel), order: -8);
        SceneObject[] numbers =
        [
            .. Enumerable
                .Range(1, Numbers)
                .Select(number =>
                    stage
                        .Prop(
                            Cards.Numeral(number, Hue.Blue),
                            new Vector2(Across(number - 1, Numbers), BarLevel),
                            size: 1.4f,
                            bar
                        )
                        .AsOption(new Game_220_InteractionManager())
                ),
        ];
        // One fewer than the numbers, so that one more than the largest group is still on the bar:
        // 6 + 1 = 7. A round must not ask for more frogs than this, or the slice in WriteSwim
        // fails.
        SceneObject[] frogs = [.. Enumerable.Range(1, Numbers - 1).Select(_ => Frog(stage))];
        var game = stage.Controller(
            new Game_220_ChallengeController
            {
                OppWiseObjReqToTouch = stage.Each(Swimmers),
                numberBarOption =
                [
                    .. numbers.Select(
                        (card, index) =>
                            stage
                                .Prop(Cards.Numeral(index + 1, Hue.Yellow), card.Position, size: 1.6f, card, order: 1)
                                .Hidden()
                    ),
                ],
                exclaimationMarkObj = stage.Prop(Marks.Tick(new Vector2(2)), Vector2.Zero, order: 20).Hidden(),
            }
        );
        // The cards are children of the bar and are hidden with it until the prompt that asks for
        // the number.
        bar.Active = false;
        foreach (var round in stage.Rounds)
        {
            // The same cards are offered in each round, and only the correct one differs. The
            // signal after the feedback hides the yellow card that lit up over the tapped one.
            foreach (var (index, card) in numbers.Index())
                round
                    .Offer(card, Choices.Numeral(index + 1), index + 1 == Answer(round))
                    .Feedback.After.Signal(game.DeactivateLastTouchedObj);
            round.TapsItsAnswer();
            WriteSpeech(round, game, bar);
            WriteSwim(stage, round, frogs);
        }
    }

    private static void WriteSpeech(StagedRound round, Game_220_ChallengeController game, SceneObject bar)
    {
        round.Question.Before.Hide(bar).Signal(game.ResetHostTouch);
        round.Question.Speech.Clear().Say(MoveThem);
        round.Prompt.Speech.Clear().Say(MoveThem);
        // Here the failed prompt carries the real question: the controller switches to its time
        // once enough frogs have been moved. Only the first round adds the hint to tap.
        round
            .FailedPrompt.Speech.Clear()
            .Show(bar)
            .Say(round.Number == 1 ? Patter.TapIt : Line.Empty)
            .Say(round.Lesson.Question);
    }

    /// <summary>After the right answer one more frog leaps in, or the last one leaps away.</summary>
    private static void WriteSwim(Stage stage, StagedRound round, SceneObject[] frogs)
    {
        var count = Swimmers(round);
        round.Prepare(() =>
        {
            foreach (var (index, frog) in frogs.Index())
            {
                // A drag left over from the round before is dropped first, or the frog could
                // follow the pointer away from its new place.
                frog.Require<InteractionManager>().AbandonDrag();
                (frog.Active, frog.Position) = (index < count, new Vector2(Across(index, count), Bank));
            }
        });
        // Each frog swims almost straight down from its place on the bank. Even the outermost of
        // six, at 0.95 * 3.75 = 3.56 across, ends inside the ellipse that Bather tests.
        Move[] swims =
        [
            .. frogs[..count]
                .Select((frog, index) => Move.Drag(frog, new Vector2(0.95f * Across(index, count), -2.1f))),
        ];
        stage.ComesFirst(round, swims, () => StaticGameValues.CanClickGameOptions);
        if (round.Number == 1)
            round.Question.After.Demonstrate(swims[0]);

        // With 4 frogs and the answer 5, a new one comes from the reeds into the pond; with the
        // answer 3, the fourth leaves for the reeds. The newcomer is made by Swimmer and not by
        // Frog, so it is no option and cannot be dragged.
        var (leaper, landing) =
            Answer(round) > count
                ? (Swimmer(stage, Reeds, round.Group, order: 11), new Vector2(0, -3.2f))
                : (frogs[count - 1], Reeds);
        // The wait lasts as long as the leap, so that the splash comes with the landing.
        round
            .Solved.Before.Sound(Sounds.Ribbit)
            .Move(leaper, landing, LeapTime, hop: 2)
            .Wait(LeapTime)
            .Effect(Fx.Splash, landing, 1.5f)
            .Sound(Sounds.Splash);
    }

    private static SceneObject Swimmer(Stage stage, Vector2 at, SceneObject? parent = null, int order = 0)
    {
        var frog = stage.Prop(Pictures.Frog, at, FrogSize, parent, order).OnShadow();
        frog.Add(new Bather { InWater = SeaArt.Swimming(Pictures.Frog).Fitted(FrogSize, FrogSize) });
        return frog;
    }

    /// <summary>
    /// Starts hidden at the origin; Prepare shows and places as many frogs as the round needs.
    /// </summary>
    private static SceneObject Frog(Stage stage) =>
        Swimmer(stage, Vector2.Zero)
            .AsOption(
                new Game_220_InteractionManager
                {
                    objInteractionType = Game_220_InteractionManager.InteractionType.DragDrop,
                    Room = Pondside,
                }
            )
            .Hidden();

    /// <summary>
    /// Spreads a row evenly around the middle: seven cards reach from -4.5 to 4.5, and four frogs
    /// stand at -2.25, -0.75, 0.75 and 2.25.
    /// </summary>
    private static float Across(int index, int count) => Step * (index - (count - 1) / 2f);

    private static int Answer(StagedRound round) => (int)round.Lesson.Right[0].Value;

    private static int Swimmers(StagedRound round) => round.Lesson.Quantities[0].Count;
}
