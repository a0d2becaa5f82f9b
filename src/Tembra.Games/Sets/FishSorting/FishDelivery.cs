/*
 * Builds the fish game on a stage: the fish with their loads, the targets, the controller, and a
 * timeline section for each thing that can happen to a fish. SortsFish makes the objects first,
 * then the controller, then the sections, as each step uses the ones before it. In play the
 * controller jumps to a section by its start time, and the section's last steps signal back to the
 * controller, which brings the next fish or ends the challenge. The rounds share one shoal, so a
 * fish delivered in one is gone in the next.
 */
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Sets.FishSorting.Game_206_207_ChallengeController;

namespace Tembra.Games.Sets.FishSorting;

/// <summary>Stages six fish with something to sort each, and the three targets that take two things apiece.</summary>
public static class FishDelivery
{
    private const string Load = "Load";
    private const int FishCount = 6;
    /// <summary>
    /// Also the index of the first latecomer: fish 0 to 3 are there from the start, 4 and 5 swim
    /// in.
    /// </summary>
    private const int Waiting = 4;
    /// <summary>
    /// The controller's IsHalfDone means exactly one unloaded fish, which marks the middle of the
    /// first round only while this is 2.
    /// </summary>
    private const int DropsInFirstRound = 2;
    private const float FishSize = 2.9f;
    private const float SwimSpeed = 13;
    private const float ShoalLevel = 2.5f;

    private static readonly Line AnotherFish = new("Now help another fish.", "Ahora ayuda a otro pez.");

    /// <summary>
    /// Which of the lesson's things each fish carries, so that they do not line up with their targets.
    /// </summary>
    private static readonly int[] Loads = [1, 2, 3, 4, 0, 5];

    /// <summary>
    /// The turn begins and ends at 0, so the loop closes without a jerk.
    /// </summary>
    private static readonly AnimationClip Swimming = new AnimationClip("swim", 0.4f, ClipEnd.Loop).Rotate(
        "",
        (0, 0),
        (0.1f, 5),
        (0.3f, -5),
        (0.4f, 0)
    );

    /// <param name="target">
    /// Makes a drop target that shows its group's picture. It lies behind what has sunk into it.
    /// </param>
    /// <param name="firstPlace">From a target's middle to the left one of its places.</param>
    /// <param name="cheer">Adds the scene's own show to a right drop on a target.</param>
    public static void SortsFish(
        this Stage stage,
        Line howToPlay,
        Func<int, Sprite, SceneObject> target,
        Vector2 firstPlace,
        Action<Steps, SceneObject> cheer
    )
    {
        var deals = stage.Scene.Lesson.Rounds(stage.Language, FishCount, stage.Scene.Number);
        // Deals may share a group, so one choice is kept for each value. Its index here is also
        // that of its target, of the target's two places and of its entry in Drops; the controller
        // matches them by position.
        Choice[] groups = [.. deals.Select(deal => deal.Right[0]).DistinctBy(group => group.Value)];
        SceneObject[] targets = [.. groups.Select((group, index) => target(index, group.Picture))];
        SceneObject[] shoal = [.. Loads.Select((load, index) => Fish(stage, index, deals[load].Shown[0]))];
        SpriteRenderer Place(Vector2 at) => stage.Prop(Choices.Gap, at, order: SunkenOrder).Hidden().Picture();

        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, Line.Empty);
        stage.Keyboard = new StageKeyboard(new() { FollowsThings = true });
        stage.OwnSubjects();
        stage.NeverFadesOptions();
        stage.NeedsOneAnswer();
        // fishNo4 and fishNo5 count from zero, so they are the fifth and sixth fish. Of
        // postionForNextFish only the height lasts: Unload sets its X to the carrier of the fish
        // that leaves, and the latecomer fills that gap.
        var game = stage.Controller(
            new Game_206_207_ChallengeController
            {
                fishNo4 = shoal[Waiting],
                fishNo4_P = shoal[Waiting].Parent!,
                fishNo5 = shoal[^1],
                fishNo5_P = shoal[^1].Parent!,
                fishOutPosition = new SceneObject("Way out", stage.Play) { Position = new Vector2(-10, 4) },
                postionForNextFish = new SceneObject("Gap in the shoal", stage.Play)
                {
                    Position = new Vector2(0, ShoalLevel),
                },
                collidingObjList = targets,
                targetBinding =
                [
                    .. targets.Select(zone => new TargetActivationHandler(
                        Place(zone.Position + firstPlace),
                        Place(zone.Position + firstPlace with { X = -firstPlace.X })
                    )),
                ],
                optionBindings =
                [
                    .. shoal.Select(fish => new ObjectsActivationHandler(fish, fish.Part(Load).Picture())),
                ],
                avatarDataObj = DivingGear.Look,
            }
        );
        stage.Intro.Before.Signal(game.ShowSideAvatar);

        // GoOn looks these up while drops and shown are being built, so they have to exist before
        // those.
        Section[] others =
        [
            .. shoal.Select(fish =>
            {
                var section = stage.Saying("the next fish", AnotherFish, game.PromptFinished);
                Leave(section.After, fish);
                return section;
            }),
        ];
        var drops = shoal.Select((fish, index) => Drops(fish, deals[Loads[index]])).ToArray();
        Section[] shown = [.. shoal.Select((fish, index) => Shown(fish, deals[Loads[index]]))];

        foreach (var round in stage.Rounds)
        {
            // The rounds share one set of rules, so the count is set as each is prepared. Five
            // rounds would use up the six fish: 2 + 1 + 1 + 1 + 1.
            round.Prepare(() =>
                stage.Rules.totalCorrectOptionsInEachChallenge = round.Number == 1 ? DropsInFirstRound : 1
            );
            round.Question.Speech.Clear().Say(howToPlay);
            round.Prompt.Speech.Clear().Say(howToPlay + round.Lesson.Hint);
            // The praise and the explanation are spoken by Delivered, which knows the fish.
            round.Correct.Speech.Clear();
            foreach (var (index, fish) in shoal.Index())
            {
                // Each fish is a right option in each round; only the target can be wrong, and
                // drops decides that from the fish's own deal.
                var option = round.Offer(fish, round.Lesson.Right[0], isRight: true);
                (option.Record.targetObjData, option.Data.interactionTimeOnTimeline) = (
                    drops[index],
                    shown[index].Start
                );
            }

            // Any fish that is still there will do.
            for (var step = 0; step < FishCount; step++)
            {
                // Round 1 begins with fish 0. Two are gone after it, so round 2 begins with fish 2
                // and round 5 with fish 5, then wraps to 0.
                var next = ((round.Number == 1 ? 0 : round.Number) + step) % FishCount;
                // First throws if there is no such zone, so there must be at least two groups for
                // the wrong move.
                Move To(bool own) =>
                    Move.Drag(shoal[next], drops[next].First(zone => zone.isCorrectTarget == own).targetObject!);
                round.Turns.Add(new Turn(To(own: true), To(own: false)));
            }
        }

        TargetObjData[] Drops(SceneObject fish, Round deal) =>
            [
                .. groups.Zip(
                    targets,
                    (group, zone) =>
                    {
                        var isOwn = group.Value.Equals(deal.Right[0].Value);
                        var section = isOwn
                            ? Delivered(fish, deal, zone)
                            : stage.Saying(
                                "wrong place",
                                group.Naming + deal.Explanation,
                                game.IncorrectAnswerFinished
                            );
                        return new TargetObjData
                        {
                            targetObject = zone,
                            isCorrectTarget = isOwn,
                            targetObjIntTime = section.Start,
                        };
                    }
                ),
            ];

        // Only a right target gets this section. After a wrong one the fish keeps its load, so
        // nothing there makes it leave.
        Section Delivered(SceneObject fish, Round deal, SceneObject zone)
        {
            var section = stage.Saying(
                "delivered",
                Patter.Praise(Array.IndexOf(shoal, fish)) + deal.Explanation,
                game.PromptFinished
            );
            cheer(section.Before, zone);
            GoOn(section.After, fish);
            return section;
        }

        // In a lost round.
        Section Shown(SceneObject fish, Round deal)
        {
            // The controller reaches this through SkipSectionTime, which reads the start time
            // stored with the helping fish.
            var section = stage.Saying("shown by a fish", Patter.Together, game.PromptFinished);
            section.After.Signal(game.LeadToAnswer).Wait(0.1).Say(deal.Explanation).Signal(game.ClearAnswer);
            GoOn(section.After, fish);
            return section;
        }

        void GoOn(Steps steps, SceneObject fish)
        {
            // The condition is checked as the steps play. If the jump is made, the other section
            // lets the fish leave; if not, the next line does. A lost first round with one load
            // sunk makes no jump, because BringNextFish then goes straight to another fish that
            // shows its answer.
            steps.GoTo(others[Array.IndexOf(shoal, fish)], when: () => !IsLast() && !(game.IsLost && game.IsHalfDone));
            Leave(steps, fish);
        }

        bool IsLast() => game.challengeCompleted && game.ChallengeId == stage.Rounds.Count;

        // The latecomer's carrier has to be active before BringNextFish sends it off, and both
        // pick it by IsHalfDone. After the first challenge the |= changes nothing, so a carrier
        // that was hidden stays so.
        void Leave(Steps steps, SceneObject fish) =>
            steps
                .Hide(fish.Parent!)
                .Signal(
                    () => (game.IsHalfDone ? game.fishNo4_P : game.fishNo5_P).Active |= game.ChallengeId == 1,
                    "let a latecomer in"
                )
                .Signal(game.BringNextFish)
                .Wait(1.5);
    }

    /// <summary>
    /// The carrier swims in and marks the fish's home, the fish is dragged within it, and the load
    /// moves with the fish.
    /// </summary>
    private static SceneObject Fish(Stage stage, int index, Sprite load)
    {
        var isWaiting = index < Waiting;
        // The four that wait stand at X -4.5, -1.5, 1.5 and 4.5; the latecomers start at 10.
        var at = new Vector2(isWaiting ? 3 * (index - (Waiting - 1) / 2f) : 10, ShoalLevel);
        var carrier = new SceneObject("Carrier", stage.Play) { Position = at, Active = isWaiting };
        carrier.Add(new TransformAnimation { speed = SwimSpeed });
        var holder = Holders.Fish(Hue.At(index + stage.Scene.Number));
        var fish = stage.Prop(holder, at, FishSize, carrier).AsOption(new Game_206_207_InteractionManager());
        fish.Require<TransformAnimation>().speed = SwimSpeed;
        fish.Add(new Animator { States = new AnimationSet(Swimming), Enabled = false });
        // Scales the face's offset from the sprite's own units to the fish's size on the stage.
        var middle = holder.FaceCenter * FishSize / holder.Sprite.Size.X;
        // A latecomer's load is made transparent, not disabled: IsHalfDone counts disabled
        // pictures as delivered, and BringIn fades this one in by its alpha.
        stage.Prop(Holders.Bubble.With(load), at + middle, size: 1.4f, fish, order: 1).Named(Load).Picture().Alpha =
            isWaiting ? 1 : 0;
        return fish;
    }
}
