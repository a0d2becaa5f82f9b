/*
 * Builds the river scene, in which the first four rounds open with a task and the rest go straight
 * to their question. BuildDam, FellTrees, BuryAcorns and CrackRock each make the props of one
 * round and return its interaction data, which Build passes to the controller. Interaction makes a
 * prop an option with a timeline section of its own, and StaysAfter keeps a change in view for
 * later rounds. The props come before the controller, which is given them, and Ask and MeetRat
 * come after it, as they bind its methods to sections.
 */
using static Tembra.Games.Challenge.Game519.Game_519_ChallengeController;
using static Tembra.Games.Challenge.Game519.RiverArt;

namespace Tembra.Games.Challenge.Game519;

/// <summary>
/// Below the waterfall, the child dams a river, fells trees, buries acorns and grows a pine, and tells who does that in
/// nature.
/// </summary>
public sealed class Game519Scene() : ChallengeScene(519, Setting.Waterfall, new ChangingTheLand(level: 1))
{
    private const float Bank = -3.4f;

    /// <summary>
    /// An interaction's section outlasts it by this much, so that the last one is cut short by the question.
    /// </summary>
    private const double Margin = 0.3;

    private static readonly Holder RoomyCloud = new(Holders.Cloud, Composed.Around(0, -4, 190, 136));
    private static readonly Vector2 River = new(0, -1.4f);
    private static readonly Vector2 Rock = new(3.5f, -2.7f);

    private static readonly Vector2 Burrow = new(1.15f, Bank);
    private static readonly Vector2[] Trees = [new(-4.1f, -2.6f), new(-2, -2.6f), new(2.8f, -2.6f)];
    private static readonly Vector2[] Acorns = [new(-4.3f, Bank), new(-2.8f, Bank), new(-1.3f, Bank)];

    /// <summary>
    /// The tree shakes by 3 degrees to either side and then tips to 80 by 0.9 seconds, where Hold
    /// leaves it lying.
    /// </summary>
    private static readonly AnimationClip Cut = new AnimationClip("Cut", 0.9f, ClipEnd.Hold).Rotate(
        "",
        (0, 0),
        (0.15f, 3),
        (0.3f, -3),
        (0.9f, 80)
    );
    /// <summary>
    /// The acorn hops up by 0.6 and drops back, shrinking to nothing from 0.2 seconds on, so it
    /// vanishes as it reaches the ground.
    /// </summary>
    private static readonly AnimationClip Underground = new AnimationClip("Underground", 0.5f, ClipEnd.Hold)
        .Move("", (0, 0, 0), (0.2f, 0, 0.6f), (0.5f, 0, 0))
        .Scale("", (0.2f, 1), (0.5f, 0));
    /// <summary>
    /// A constant zero alpha: it keeps a mound invisible until FadeIn takes over.
    /// </summary>
    private static readonly AnimationClip Flat = new AnimationClip("flat", 1, ClipEnd.Loop).Fade("", (0, 0));
    private static readonly AnimationClip FadeIn = new AnimationClip("FadeIn", 0.5f, ClipEnd.Hold).Fade(
        "",
        (0, 0),
        (0.5f, 1)
    );

    /// <summary>By challenge, for those that open with something to do.</summary>
    private static readonly Line[] Tasks =
    [
        new(
            "The river is too fast. Drag the sticks into the water.",
            "El río va muy rápido. Arrastra los palos al agua."
        ),
        new("The beaver needs more wood. Tap each tree.", "El castor necesita más madera. Toca cada árbol."),
        new("The squirrel hides its food. Tap each acorn.", "La ardilla esconde su comida. Toca cada bellota."),
        new("Something is growing on this rock. Tap it!", "Algo crece en esta roca. ¡Tócalo!"),
    ];

    protected override Line Story =>
        new("Animals and plants change the land!", "¡Los animales y las plantas cambian el lugar donde viven!");

    protected override int RoundCount => SparklingChallenge;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = AnswerCount,
                On = RoomyCloud,
                Size = new(3.4f, 2.6f),
                Layout = Layout.At(new(-3, 2.2f), new(3, 2.2f)),
                Motion = Motions.Bob,
                Input = () => new Game_519_InteractionManager(),
                // The sparkle of the last round twinkles over the first place.
                RightAt = round => round == SparklingChallenge ? 0 : null,
            }
        );
        var (rounds, sparkle) = (stage.Rounds, Fx.Twinkle.At(Rock + Vector2.UnitY * 0.5f));
        sparkle.Loops = true;
        var squirrel = stage
            .Standing(Pictures.Squirrel, new Vector2(4.05f, Bank), size: 2, rounds[BuryingChallenge - 1].Group)
            .Unseen();
        // One entry for each round, in order. The two empty ones keep the places of rounds without
        // a task.
        OppIntroInteractionData[][] intros =
        [
            BuildDam(stage, rounds[0]),
            FellTrees(stage, rounds[1]),
            BuryAcorns(stage, rounds[2]),
            CrackRock(stage, rounds[3]),
            [],
            [],
        ];
        stage.Standing(Pictures.Hole, Burrow, size: 2.4f, rounds[4].Group);
        // Must follow the intros: totalAns is what Interaction added to each round beyond its
        // AnswerCount answers, so the round with three trees gets 3. The answers themselves come
        // first in Options, which is why Take finds them.
        var game = stage.Controller(
            new Game_519_ChallengeController
            {
                extra = new()
                {
                    introInteractableObj = [.. intros.Select(intro => new IntroInteractionObjForOpp(intro))],
                    totalAns = stage.Each(round => round.Options.Count - AnswerCount),
                    heavyWaterTorrent = stage
                        .Prop(HeavyWater, River, order: -30)
                        .Animated(Motions.Drift(0.2f, seconds: 0.9f)),
                    slowWaterTorrent = stage.Prop(SlowWater, River, order: -31).Unseen(),
                    rat = stage.Standing(Pictures.Rat, Burrow, size: 1.7f).Touchable().Hidden(),
                    rootSparkle = sparkle,
                    optionObj = [.. rounds[0].Options.Take(AnswerCount).Select(option => option.Object)],
                    squirrelBody = [squirrel.Picture()],
                },
            }
        );
        stage.HowToPlay = Line.Empty;
        stage.Effects.shouldOptionsFadeInOnStart = stage.Effects.shouldWrongAnswerFade = false;

        foreach (var round in rounds)
            Ask(round, game);
        Steps.Together([rounds[0].Question.After, rounds[0].Prompt.After]).Signal(() => game.StickPileWiggle(true));
        // The squirrel was placed unseen, so the controller has to fade it in when the burying
        // round begins.
        rounds[BuryingChallenge - 1].Question.Before.Signal(() => game.FadeInAndOutSquirrel(true));
        // Challenge numbers count from 1 and the list from 0, so rounds[RootsChallenge] is the
        // round after the roots. The sparkle loops and would go on into that round if it were not
        // stopped here.
        Steps.Together([rounds[^1].Question.Speech, rounds[RootsChallenge].Question.Before]).Signal(sparkle.Stop);
        rounds[0].Solved.Before.Signal(game.SlowTheRiver);
        // These two belong only to the story, so they fade out when the intro is over.
        stage.Intro.After.Fade(stage.Standing(Pictures.Squirrel, new Vector2(-1.1f, Bank), size: 2), 0);
        stage.Intro.After.Fade(stage.Standing(Pictures.Tree, new Vector2(2.9f, Bank), size: 2.1f), 0);
        MeetRat(stage, game);
    }

    /// <summary>
    /// Wires one round's speech and steps. A round with a task speaks of the task first and asks
    /// its question in the section FailedPrompt; one without a task asks at once.
    /// </summary>
    private static void Ask(StagedRound round, Game_519_ChallengeController game)
    {
        var prompt = round.Section("prompt of the question", _ => game.PromptFinished);
        prompt.Speech.Say(round.Lesson.Question + round.Lesson.Hint);
        // Points the skip time at the new prompt section, which repeats the question with its
        // hint.
        round.Data.challangeData.challangeSkiptTime = prompt.Start;
        // Tasks holds four lines, so from index 4 on there is none and the options fade in
        // together with the question.
        if (Tasks.ElementAtOrDefault(round.Index) is not { } task)
        {
            round.Question.Before.Signal(game.FadeInAllOptions);
            return;
        }
        // The colliders are switched off while the task is being done and on again when the
        // question is asked below, after the options have begun to appear.
        round.Question.Before.Signal(() => game.ActivateDeactivateCollider(false));
        Steps.Together([round.Question.Speech, round.Prompt.Speech]).Clear().Say(task);
        // Where several things are tapped, the kit would speak of something to find.
        if (round.Number > 1)
            round.StillToDo = _ => task;
        // This section takes on the role of asking the question after the task, so its usual
        // speech is cleared and its end is QuestionFinished, as for a question.
        round.FailedPrompt.Before.Signal(game.FadeInOptionObj).Signal(() => game.ActivateDeactivateCollider(true));
        round.FailedPrompt.Speech.Clear().Say((round.Number == 1 ? Patter.TapIt : Line.Empty) + round.Lesson.Question);
        round.FailedPrompt.End = game.QuestionFinished;
    }

    /// <summary>Makes a thing one of the round's interactions, before its answer.</summary>
    /// <param name="place">Where it goes or what it changes, if anything.</param>
    private static Section Interaction(
        StagedRound round,
        SceneObject thing,
        SceneObject? place = null,
        bool isDragged = false
    )
    {
        thing.AsOption(
            new Game_519_InteractionManager
            {
                optionType = isDragged ? GameCategory.DragDrop : GameCategory.OptionSelection,
            }
        );
        // The thing is offered as a right option, so working on it does not count as a mistake.
        // Its section ends in PromptFinished.
        var (option, section) = (
            round.Offer(thing, round.Lesson.Right[0], isRight: true),
            round.Section($"work on {thing.Name}", game => game.PromptFinished)
        );
        // Ties the option to its own section, so that the timeline can be moved there when the
        // thing is used.
        option.Data.interactionTimeOnTimeline = section.Start;
        if (place is not null)
            option.Record.targetObjData = [new TargetObjData { targetObject = place }];
        // Inserted at the front so that the tasks come before the answer. Several things therefore
        // end up in reverse: trees made as 1, 2, 3 are played as 3, 2, 1.
        round.Turns.Insert(0, new Turn(isDragged ? Move.Drag(thing, place!) : Move.Tap(thing)));
        return section;
    }

    private static OppIntroInteractionData[] BuildDam(Stage stage, StagedRound round)
    {
        // The pile belongs to the round's group, but the dam does not, because it has to stay in
        // the river after this round.
        var (pile, dam) = (
            stage.Prop(StickPile, new Vector2(-3.2f, -3.1f), parent: round.Group),
            stage.Prop(Dam, River + new Vector2(0.5f, 0.25f), order: -25)
        );
        var slot = stage.Prop(stage.Furniture.Slot(270, 140), dam.Position, parent: round.Group, order: -27);
        // A faint copy of the dam over the slot shows where the sticks belong. It goes with the
        // round's group, while the real dam lies one order above it.
        stage.Prop(Dam, dam.Position, parent: round.Group, order: -26).Picture().Alpha = 0.4f;
        Interaction(round, pile, dam, isDragged: true);
        round.FailedPrompt.Before.Hide(slot).Sound(Sounds.Splash).Effect(Fx.Splash, dam);
        StaysAfter(stage, round, dam);
        return [new(pile, dam)];
    }

    private static OppIntroInteractionData[] FellTrees(Stage stage, StagedRound round)
    {
        var beaver = stage.Standing(Pictures.Beaver, new Vector2(4.4f, Bank), size: 1.45f, round.Group);
        return InRow(
            stage,
            round,
            Trees,
            Cut,
            spot =>
            {
                stage.Prop(Props.Shadow(120), spot.Position, parent: round.Group, order: -12);
                var stump = stage.Prop(Stump, spot.Position, size: 0.7f, round.Group, order: -11).Hidden();
                // The pivot near the foot puts the base of the trunk on the spot. As the spot is
                // what the Cut clip turns, the tree tips over from its base.
                var tree = stage.Prop(Pictures.Tree.Sprite.WithPivot(0.5f, 0.03f), spot.Position, size: 2.2f, spot);
                // The stump appears 0.8 seconds in, and the last wait makes up the rest, so the
                // waits add up to CutTime plus Margin.
                Interaction(round, tree)
                    .Before.Sound(Sounds.Munch)
                    .Play(beaver, Motions.Wobble)
                    .Wait(0.8)
                    .Show(stump)
                    .Sound(Sounds.Thud)
                    .Wait(CutTime - 0.8 + Margin);
                return tree;
            }
        );
    }

    private static OppIntroInteractionData[] BuryAcorns(Stage stage, StagedRound round) =>
        InRow(
            stage,
            round,
            Acorns,
            Underground,
            spot =>
            {
                var acorn = stage.Standing(Pictures.Acorn, spot.Position, size: 1.2f, spot);
                // The mound hangs on the round's group and not on the spot, since the spot shrinks
                // to nothing with the acorn.
                var mound = stage.Prop(Mound, spot.Position, parent: round.Group).Animated(Flat, FadeIn);
                Interaction(round, acorn, mound).Before.Sound(Sounds.Rustle).Wait(BuryTime + Margin);
                // Made outside the round's group so that it outlives the round. It stays hidden
                // until the answer is found, or until the next round is prepared if it is not.
                var sprout = stage.Prop(Sprouted, spot.Position, order: -10);
                StaysAfter(stage, round, sprout);
                round.Solved.Before.Show(sprout);
                // Only the middle acorn's sprout grows into the tree with the nest.
                if (spot.Position == Acorns[1])
                    BecomesTree(stage, sprout);
                return acorn;
            }
        );

    /// <summary>
    /// Makes a spot at each place, gives it the clip and lets the caller fill it. Whatever is
    /// parented to the spot moves with the clip, while stumps, shadows and mounds in the round's
    /// group stay where they are.
    /// </summary>
    private static OppIntroInteractionData[] InRow(
        Stage stage,
        StagedRound round,
        Vector2[] places,
        AnimationClip change,
        Func<SceneObject, SceneObject> make
    ) =>
        [
            .. places.Select(feet => new OppIntroInteractionData(
                make(new SceneObject("Spot", round.Group) { Position = feet }.Animated(null, change))
            )),
        ];

    private static OppIntroInteractionData[] CrackRock(Stage stage, StagedRound round)
    {
        // Three ages of the root lie on the same point, all unseen at first. Only the youngest can
        // be tapped; the others follow as entries of the returned data.
        SceneObject[] stages =
        [
            .. Enumerable
                .Range(0, 3)
                .Select(age => stage.Prop(Rooted(age), Rock + Vector2.UnitY * 0.1f, parent: round.Group).Unseen()),
        ];
        Interaction(round, stages[0]).Before.Sound(Sounds.SlideUp).Wait(GrowthTime + Margin);
        // A second copy of the oldest root, outside the group, keeps the crack in the rock for the
        // rounds that follow.
        StaysAfter(stage, round, stage.Prop(Rooted(2), stages[2].Position, order: -9));
        return [new(stages[0], stages[1]), new(stages[1]), new(stages[2])];
    }

    /// <summary>For the last round, in which a bird has its nest there.</summary>
    private static void BecomesTree(Stage stage, SceneObject sprout)
    {
        // The nest is a child of the tree, so hiding and showing the tree takes it along.
        // Preparing the last round swaps the sprout for both.
        var tree = stage.Standing(Pictures.Tree, sprout.Position, size: 4, order: -4);
        stage.Prop(Pictures.Nest, sprout.Position + 2.3f * Vector2.UnitY, size: 1.7f, tree, order: -3);
        tree.Hidden();
        stage.Rounds[^1].Prepare(() => (sprout.Active, tree.Active) = (false, true));
    }

    /// <summary>What has been changed is seen from then on, whoever found the answer.</summary>
    private static void StaysAfter(Stage stage, StagedRound round, SceneObject change)
    {
        change.Hidden();
        // Number counts from 1 and the list from 0, so this is the next round: a change made in
        // round 1 is switched on by Rounds[1], the second. The last round has no next one and must
        // not be passed here.
        stage.Rounds[round.Number].Prepare(() => change.Active = true);
    }

    /// <summary>
    /// Scripts the extra tap after the last question: one section asks for the rat and waits in
    /// EndGamePrompt, the other plays its answer and leads to the ending.
    /// </summary>
    private static void MeetRat(Stage stage, Game_519_ChallengeController game)
    {
        var rat = game.extra.rat;
        rat.Add(new RatInteraction { Sound = Sounds.Squeak });
        // The answer is pinned to RatInteraction.AnswerTime instead of following the section
        // before it, so both must keep using that constant.
        var (asking, answer) = (
            stage.Encore = stage.Script.Section("the rat waits"),
            stage.Script.Pinned("the rat answers", RatInteraction.AnswerTime)
        );
        // The last round's things are hidden first, so the rat does not appear among them.
        asking.Before.Hide(stage.Rounds[^1].Group).Show(rat);
        asking.Speech.Say(
            new Line("Here is one more animal that digs. Tap the rat!", "Aquí hay otro animal que cava. ¡Toca la rata!")
        );
        asking.End = game.EndGamePrompt;
        // This turn counts only once endGameStarted is set, so the rat is not expected to be
        // tapped before the encore.
        stage.Key.Ending.Add(new Turn(Move.Tap(rat)) { When = () => game.endGameStarted });

        var tunnel = stage
            .Prop(Mounting.Resized(Tunnel, 0.64f), rat.Position - 0.32f * Vector2.UnitX, order: -3)
            .Hidden();
        answer.Before.Play(rat, Motions.SideToSide).Sound(Sounds.Rustle).Enters(tunnel);
        answer.Speech.Say(new Line("A rat digs tunnels under the ground.", "La rata cava túneles bajo la tierra."));
        answer.Then(stage.Ending);
    }
}
