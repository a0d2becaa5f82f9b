/*
 * Lays out a laboratory bench with a rack and a flask, and fills the rounds with beakers to tap,
 * drag or sort. Build makes the slots of both shelves first, because the controller needs them as
 * OppTwoData, then sends the second round to Sort and the others to Choose. Both go through
 * SetOut, which places the beakers and offers them to the round, and only afterwards add targets
 * and turns to the options. Once a round is solved, the flask takes the picture for that round's
 * number.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game271;

/// <summary>
/// In the laboratory, the child picks out and sorts beakers, and a big flask bubbles a little higher each time.
/// </summary>
public sealed class Game271Scene() : ChallengeScene(271, Setting.LunarWorkshop, new FullAndEmpty(level: 1))
{
    private const float BenchTop = -2.9f;
    private const float BeakerHeight = 1.65f;
    private const float RackMiddle = -1.5f;
    private const float UpperShelf = 1.9f;
    private const float LowerShelf = -0.3f;
    private const float ShelfWidth = 5.4f;
    private const int PerShelf = 3;

    /// <summary>The rack's, in pixels, under its ends.</summary>
    private static readonly int[] Legs = [-216, 492];
    /// <summary>
    /// Stands on the long lower board, to the right of the panel behind the beakers.
    /// </summary>
    private static readonly Vector2 FlaskPlace = new(3.3f, LowerShelf);

    public override Sprite Icon => Beakers.Purple;

    protected override Line Story => new("I am making fizzy juice!", "¡Estoy haciendo jugo con burbujas!");

    private static Sprite Rack =>
        Drawn.Sprite(
            "laboratory rack",
            s =>
            {
                s.Bold(Box(-224, -164, 448, 168, 14), 0xE9EDFF, 0);
                foreach (var leg in Legs)
                {
                    s.Shadow(leg, 64, 24);
                    s.Bold(Box(leg - 5, 0, 10, 64), Paints.Steel, 2);
                }
                // The board reaches from -236 to 514 while the panel ends at 224; the extra length
                // carries the flask, and the second leg at 492 supports it.
                s.Bold(Box(-236, 0, 750, 16, 6), Paints.Cobalt, 3);
            }
        );

    /// <summary>Only sorting takes a second shelf.</summary>
    private static Sprite RackTop =>
        Drawn.Sprite(
            "top of the laboratory rack",
            s =>
            {
                s.Bold(Box(-224, -330, 448, 180, 14), 0xE9EDFF, 0);
                s.Bold(Box(-236, -176, 472, 14, 6), Paints.Cobalt, 3);
            }
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(820, 80).WithPivot(0.5f, 0.93f), new Vector2(0, BenchTop), order: -8);
        var sorting = stage.Rounds[Game271_OverrideChallengeCon.Sorting - 1];
        // Parented to the sorting round's group, so that the upper shelf belongs to that round
        // alone.
        stage.Prop(RackTop, new Vector2(RackMiddle, LowerShelf), parent: sorting.Group, order: -12);
        var game = stage.Controller(
            new Game271_OverrideChallengeCon
            {
                OppTwoData = new(Slots(stage, sorting, UpperShelf), Slots(stage, sorting, LowerShelf)),
            }
        );
        stage.HowToPlay = Line.Empty;
        stage.KeepsWhatFollows();
        stage.Prop(Rack, new Vector2(RackMiddle, LowerShelf), order: -12);
        var flask = stage.Prop(Beakers.BigFlask(0), FlaskPlace);
        stage.Reunites(round => round.Lesson.Right[0].Picture, LowerShelf, step: 1, size: 1.2f, middle: RackMiddle);
        foreach (var round in stage.Rounds)
        {
            if (round == sorting)
                Sort(stage, round, game.OppTwoData);
            else
                Choose(stage, round, isDragged: round.Number is 1 or 5);
            // The flask begins with picture 0, so round 1 brings picture 1 and the level follows
            // the round number.
            round
                .Solved.After.Signal(() => flask.Picture().Sprite = Beakers.BigFlask(round.Number), "pour it in")
                .Play(flask, Motions.Squash)
                .Effect(Fx.Bubbles, FlaskPlace + Vector2.UnitY * 3, 0.6f)
                .Sound(Sounds.Bubbles)
                .Wait(0.5);
        }
    }

    /// <summary>Its outline goes once the beakers stand where they belong.</summary>
    private static SceneObject Slot(Stage stage, StagedRound round, float x, float shelf)
    {
        var slot = stage.Prop(
            stage.Furniture.Slot(110, 130),
            new Vector2(x, shelf + BeakerHeight / 2),
            parent: round.Group,
            order: -5
        );
        // Only the picture is switched off; the object still serves as a target and keeps its
        // collider.
        round.Solved.Before.Signal(() => slot.Picture().Enabled = false, "the place is taken");
        return slot;
    }

    /// <summary>
    /// Returns the slots in the order of the row. The controller fills them by index, and index 1
    /// is the middle one that carries the zone.
    /// </summary>
    private static SceneObject[] Slots(Stage stage, StagedRound round, float shelf) =>
        [.. Layout.Row(width: 5.1f, x: RackMiddle).Places(PerShelf, 0).Select(at => Slot(stage, round, at.X, shelf))];

    /// <summary>All along the shelf, a beaker can be put down.</summary>
    private static SceneObject Zone(SceneObject middleSlot)
    {
        // At 5.4 wide, the collider spans the row of 5.1, so a drop near either end counts even
        // though the object sits in the middle.
        middleSlot.Add(new BoxCollider { Size = new(ShelfWidth, BeakerHeight), TakesPointer = false });
        return middleSlot;
    }

    private static void SetOut(
        Stage stage,
        StagedRound round,
        IReadOnlyList<Choice> choices,
        bool isDragged,
        Func<Choice, bool> isRight
    )
    {
        var places = Layout.Row(BenchTop + BeakerHeight / 2, width: 9.6f).Places(choices.Count, 0);
        foreach (var (choice, at) in choices.Zip(places))
        {
            var beaker = stage
                .Prop(choice.Picture, at, BeakerHeight, round.Group)
                .AsOption(
                    new Game271_OverrideInteraction
                    {
                        objInteractionType = isDragged
                            ? Game271_OverrideInteraction.InteractionType.DragObj
                            : Game271_OverrideInteraction.InteractionType.TouchObj,
                    }
                );
            (beaker.Tag, beaker.Require<TransformAnimation>().speed) = (isDragged ? FocusTags.GameOptionsDD : "", 10);
            // The order of offering fixes a beaker's index in the round's options, by which the
            // controller looks it up.
            round.Offer(beaker, choice, isRight(choice));
        }
        // Sorting is dragged too, but gets neither of these instructions, since it has two shelves
        // and not one.
        if (!isDragged)
            round.Question.Before.Say(Patter.TapIt);
        else if (round.Number != Game271_OverrideChallengeCon.Sorting)
            round.Question.Speech.Say(new Line("Drag it onto the shelf.", "Arrástralo al estante."));
    }

    private static void Choose(Stage stage, StagedRound round, bool isDragged)
    {
        SetOut(stage, round, round.Mixed(4), isDragged, round.Lesson.Right.Contains);
        var slot = Zone(Slot(stage, round, RackMiddle, LowerShelf));
        // Wrong beakers get the slot as well, so that a wrong drop is received and answered.
        // Tapped rounds need it because ScoreCorrectTap glides the beaker to its first target.
        round.Options.ForEach(option => option.DropsOn([slot], slot, placed: null, option.Feedback));
        if (isDragged)
            round.Turns.Add(
                new(
                    Move.Drag(round.Right.Object, slot),
                    Move.Drag(round.Options.First(option => !option.IsRight).Object, slot)
                )
            );
        else
            round.TapsItsAnswer();
    }

    /// <summary>No beaker is right or wrong by itself, and the feedback of each is that of a wrong shelf.</summary>
    private static void Sort(Stage stage, StagedRound round, OppTwoInfo shelves)
    {
        var (purple, green) = (round.Lesson.Right[0], round.Lesson.Wrong[0]);
        // Three of each kind match the three slots of a shelf. As no option counts as right, the
        // controller cannot find the answer through IsCorrect and sorts by name.
        SetOut(stage, round, [purple, green, green, purple, green, purple], isDragged: true, isRight: _ => false);
        // The index in this array is the shelf number that DragDropBeakersToTarget receives, so
        // the upper zone must stay first.
        SceneObject[] zones = [Zone(shelves.TargetObj_Up[1]), Zone(shelves.TargetObj_Down[1])];
        foreach (var (index, beaker) in round.Options.Index())
        {
            var shelf = beaker.Choice == purple ? 0 : 1;
            // The controller compares these names to tell the kinds apart, so beakers of one kind
            // must share a name.
            beaker.Object.Name = shelf == 0 ? Game271_OverrideChallengeCon.UpperName : "Green";
            // Both shelves are targets for either kind; which one is right depends on what has
            // been placed already.
            beaker.Record.targetObjData = [.. zones.Select(zone => new TargetObjData { targetObject = zone })];
            round.Turns.Add(
                new(
                    Move.Drag(beaker.Object, zones[shelf]),
                    index == 0 ? null : Move.Drag(beaker.Object, zones[1 - shelf])
                )
            );
        }
        // CheckAllBeakersSorted jumps to this time after the last beaker, which leads into the
        // round's praise.
        round.Data.challangeData.challangeAutoCompleteTime = round.Correct.Start;
    }
}
