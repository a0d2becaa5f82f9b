/*
 * Builds the egg game and hands its controller one array entry per round: the gaps, the eggs that
 * stay, the four eggs to drag and the list of which egg belongs in which gap. These arrays depend
 * on a shared order, since an egg is known by its index in round.Mixed(Eggs). Rows and eggs are
 * laid out unseen, and the controller fades them in. WriteTurns reads the finished controller to
 * script the moves, so it has to come after it.
 */
using Tembra.Games.Sets.NumberedEggs;
using static Tembra.Games.Challenge.Game336.Game_336_InteractionManager;

namespace Tembra.Games.Challenge.Game336;

/// <summary>
/// In the barn, eggs are missing from the hen's numbered row, and a chick hatches for each row that is put right.
/// </summary>
public sealed class Game336Scene() : ChallengeScene(336, Setting.Barn, new TwoMissingNumbers(level: 3))
{
    private const int Eggs = 4;
    private const float EggHeight = 2.3f;
    private const float EggStep = 2;
    private const float ShelfTop = 0.9f;
    private const float NestLevel = -2.7f;
    private const float StrawTop = -1.2f;

    /// <summary>
    /// The controller starts this clip with the trigger name Squeeze, so the two names must agree.
    /// </summary>
    private static readonly AnimationClip Squeeze = new AnimationClip("Squeeze", 0.3f).Stretch(
        "",
        (0, 1, 1),
        (0.12f, 1.12f, 0.86f),
        (0.3f, 1, 1)
    );

    public override Sprite Icon => Pictures.Hen;

    protected override Line Story => new("The hen keeps her eggs in order!", "¡La gallina guarda sus huevos en orden!");

    /// <summary>In two of the rounds only the first egg is left.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        if (challenge is not (3 or 5))
            return round;
        // Counts back from the first gap to the number at the start of the row. With 4, gap, 6,
        // gap the first right value is 5 and the gap has index 1, so first is 4; the row becomes 4
        // and three gaps, with 5, 6 and 7 as answers. This needs a row that rises by one, begins
        // with a number and has its answers in row order.
        var first = (int)round.Right[0].Value - round.Shown.ToList().IndexOf(Choices.Gap);
        return round with
        {
            Shown = [round.Shown[0], .. Enumerable.Repeat(Choices.Gap, Eggs - 1)],
            Right = [.. Enumerable.Range(first + 1, Eggs - 1).Select(Choices.Numeral)],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag an egg to each empty place.", "Arrastra un huevo a cada lugar vacío.");
        stage.OwnSubjects();
        stage.Shelf(824, new Vector2(0, ShelfTop), order: -12);
        var hen = stage.Standing(Pictures.Hen, new Vector2(3.95f, ShelfTop), size: 2.1f);
        // OppWiseIDReq lists, gap by gap, the index of the right egg: answers 5 and 7 among 7, 4,
        // 5, 8 give 2 and 0. LayEggs calls round.Mixed(Eggs) again, so both calls have to return
        // the same order.
        var game = stage.Controller(
            new Game_336_ChallengeManager
            {
                greenButton = HandInOption.On(
                    stage,
                    input: new Game_336_InteractionManager { objInteractionType = InteractionType.GreenButton }
                ),
                wrongAnsTime = stage.Each(round => round.Correction(Patter.TryAgain).Start),
                OppWiseTargetData = stage.Each(round => new TargetData(LayRow(stage, round, gaps: true))),
                targets = stage.Each(round => new RemainingTargets(LayRow(stage, round, gaps: false))),
                OpportunityOptions = stage.Each(round => new oppWiseObjects(LayEggs(stage, round))),
                OppWiseIDReq = stage.Each(round => new objIdReq([
                    .. round.Lesson.Right.Select(choice => round.Mixed(Eggs).IndexOf(choice)),
                ])),
                particleEffect = Fx.Confetti.At(new Vector2(-1, ShelfTop + 1)),
                dustParticle = new(new Vector2(0, ShelfTop + 0.15f), size: 0.6f),
                objPickClip = Sounds.PickUp,
                objDropSfxClip = Sounds.Drop,
            }
        );

        stage.Ending.Before.Hide(game.greenButton);
        var rows = stage.Rounds.SelectMany(NumberedEgg.Row).Distinct().Chunk(5).ToList();
        // Zip stops at three rows, so at most 15 eggs appear. Five eggs at a step of 1.6 span 6.4,
        // so the shelf row, centred on -1.2, ends at 2 and leaves room for the hen at 3.95.
        foreach (var (row, level, middle) in rows.Zip([ShelfTop, -2.75f, -4.3f], [-1.2f, 0, 0]))
            stage.Reunites(row, level, step: 1.6f, size: 1.4f, middle: middle);
        stage.Keyboard = new StageKeyboard(new() { FollowsThings = true });
        // Homes are recorded while the eggs still lie there, because later flights back use the
        // recorded points.
        stage.Every(round => round.Question.Before).Signal(game.GetObjectInitialPosition).Signal(game.FadeInDashBlocks);
        stage.Every(round => round.Correct.Before).Sound(Sounds.Cluck).Play(hen, Motions.Hop);
        stage.Earns(
            round =>
                stage.Standing(Pictures.Chick, new Vector2(stage.InRow(round, 2.1f), StrawTop), size: 1.2f, order: -4),
            Sounds.Chirp
        );
        foreach (var round in stage.Rounds)
        {
            round.ShowsOwnAnswer = true;
            WriteTurns(round, game);
        }
    }

    /// <summary>The mistake is a wrong egg in the last gap.</summary>
    private static void WriteTurns(StagedRound round, Game_336_ChallengeManager game)
    {
        var (eggs, gaps) = (
            game.OpportunityOptions[round.Index].OppOptions,
            game.OppWiseTargetData[round.Index].tagetObj
        );
        var (stray, handIn) = (eggs.First(egg => !egg.isObjectCorrect).optionObj, Move.Tap(game.greenButton));
        foreach (var (slot, gap) in gaps.Index())
        {
            var right = Move.Drag(eggs[game.OppWiseIDReq[round.Index].id[slot]].optionObj, gap);
            // The row is judged by a tap on the button, so the wrong drag carries its own hand-in.
            // It comes at the last gap, when the row is full and the button works.
            round.Turns.Add(
                gap == gaps[^1] ? new Turn(right, Move.Drag(stray, gap)) { HandIn = handIn } : new Turn(right)
            );
        }
        round.Turns.Add(new Turn(handIn));

        // Two counters merge the dragged and the standing eggs into row order. The query is lazy
        // and advances them as it runs, so it may be enumerated just once, as the spread below
        // does.
        var (laid, given) = (0, 0);
        var row = round.Lesson.Shown.Select(egg =>
            egg == Choices.Gap
                ? eggs[game.OppWiseIDReq[round.Index].id[laid++]].optionObj
                : game.targets[round.Index].remainingTargetObjects[given++]
        );
        round.Correct.Speech.PicksOut([.. row], round.Lesson.Explanation);
    }

    /// <summary>
    /// The index is taken from the whole row before filtering, so the two calls interlock: index 0
    /// lies at -4, index 3 at 2.
    /// </summary>
    private static SceneObject[] LayRow(Stage stage, StagedRound round, bool gaps) =>
        [
            .. from entry in round.Lesson.Shown.Index()
            where (entry.Item == Choices.Gap) == gaps
            let at = new Vector2(EggStep * (entry.Index - 2), ShelfTop + EggHeight / 2)
            select (
                gaps
                    ? stage.DropZone(
                        at,
                        Holders.Egg.Sprite.Silhouette(Palette.Text.WithAlpha(0.4f)),
                        EggHeight,
                        round.Group
                    )
                    : stage.Prop(NumberedEgg.With(entry.Item), at, EggHeight, round.Group)
            ).Unseen(),
        ];

    private static OptionData[] LayEggs(Stage stage, StagedRound round) =>
        [
            .. round
                .Mixed(Eggs)
                .Zip(
                    Layout.Row(NestLevel, width: Eggs * EggStep).Places(Eggs, 0),
                    (choice, at) => new OptionData(Egg(stage, round, choice, at), round.Lesson.Right.Contains(choice))
                ),
        ];

    private static SceneObject Egg(Stage stage, StagedRound round, Choice choice, Vector2 at)
    {
        // The nest lies one unit below the egg's place, so that a LocalPosition of Home, (0, 1),
        // brings the egg exactly there: for -2.7 the nest is at -3.7.
        var nest = new SceneObject("Nest", round.Group) { Position = at - Game_336_ChallengeManager.Home };
        var egg = stage
            .Prop(NumberedEgg.With(choice.Picture), at, EggHeight, nest)
            .Unseen()
            .AsOption(new Game_336_InteractionManager())
            .Animated(null, Squeeze);
        stage
            .Prop(Props.Shadow(), at - new Vector2(0, EggHeight / 2 - 0.1f), parent: egg, order: -1)
            .AsHomeShadow()
            .Unseen();
        return egg;
    }
}
