/*
 * Builds the scene objects for five block activities on a stage: a row on a shelf, sorting into
 * two boxes, a question about those boxes, a tower copied from a pattern, and a pattern with gaps.
 * Row, Groups and Stack add options and demonstration turns to the round they are given, then
 * return a holder of places that the controller fills during play. Gap returns nothing, because
 * its one option has a fixed target. Every option goes through Offer, except the two answers laid
 * over the boxes, and Offer numbers it by the options already in the round, so the order of calls
 * fixes the ids. The activities share one green button, made in the constructor.
 */
using static Tembra.Games.Challenge.Game263.Game263_ChallengeConOverride;
using static Tembra.Games.Challenge.Game263.Game263_InteractionOverride;

namespace Tembra.Games.Challenge.Game263;

/// <summary>Sets out the blocks, and what they go on, for each of the five things that are done with them.</summary>
internal sealed class BlockCorner
{
    private const float ShelfLevel = 1.1f;
    private const float BlockWidth = 1.3f;
    private const float BlockHeight = 1.03f;
    private const float BoxLevel = -0.6f;
    private const float BoxSide = 2.6f;
    private const float TowerFoot = -2.6f;
    /// <summary>
    /// Letters are read from the foot up: the first B is level 0, both in Stack and in
    /// ShowsAllBuilt.
    /// </summary>
    private const string Tower = "BYBYBY";

    private readonly Stage stage;

    public BlockCorner(Stage stage)
    {
        this.stage = stage;
        Button = stage.GreenButton().Unseen();
        // The button cannot be pressed until the controller's AwaitNextBlock enables this
        // collider.
        Button.Require<Collider>().Enabled = false;
        Button.Add(
            new ObjPulse
            {
                invOmega = 0.9f,
                amplitude = 0.07f,
                shouldPulseOnAwake = false,
            }
        );
        Button.Add(new Game263_InteractionOverride { objInteractionType = InteractionType.GreenButton });
        // The controller's PressedLook finds this child by its name, so the name must stay that of
        // HandInOption.Pressed.
        stage
            .Prop(HandInOption.Pressed, Button.Position, parent: Button, order: 1)
            .Add(new FadesWith { Leader = Button.Picture() });
    }

    public SceneObject Button { get; }

    public OppInfoHolder Row(StagedRound round)
    {
        // Three slots, because the letters below hold three blue blocks, at indices 0, 3 and 5.
        // The row itself sits on the middle slot, so its drop area is centred on the shelf.
        var slots = Shelf(round, 3);
        var row = new SceneObject("Row", round.Group) { Position = slots[1] };
        row.Add(new BoxCollider { Size = new(6, 1.8f), TakesPointer = false });
        foreach (var (block, at) in Blocks("BRYBRB").Zip(OnTheRug(BlockCount)))
        {
            var option = Offer(round, block, at, isRight: block == ToyBlocks.Blue);
            option.DropsOn([row], row, placed: null, option.Feedback);
        }
        // The first block that is not blue, the red one at index 1, serves as the wrong move in
        // all three turns.
        var stray = round.Options.First(option => !option.IsRight).Object;
        foreach (var blue in round.Options.Where(option => option.IsRight))
            round.Turns.Add(new Turn(Move.Drag(blue.Object, row), Move.Drag(stray, row)));
        SceneObject[] places = [.. slots.Select(at => Slot(at, round.Group))];
        HopWhenDone(round, round.Options.Where(option => option.IsRight), places);
        return new(places);
    }

    /// <summary>The boxes and their blocks stay for the question about them.</summary>
    public Opp2Info Groups(StagedRound round, StagedRound question)
    {
        // Hangs under the stage's play area and not under the round's group, so that it can
        // outlive the round. Each round sets its visibility as it is prepared, so it shows in
        // these two rounds and is hidden in the others.
        var sorting = new SceneObject("Sorting", stage.Play).Hidden();
        foreach (var opening in stage.Rounds)
            opening.Prepare(() => sorting.Active = opening == round || opening == question);
        stage.Shelf(820, new Vector2(0, BoxLevel), parent: sorting, order: -8);
        SceneObject[] boxes = [Crate(-BoxSide), Crate(BoxSide)];
        var blocks = Blocks("BYYBYB");
        foreach (var (block, at) in blocks.Zip(OnTheRug(BlockCount)))
        {
            // Only the first block is flagged as right. The blocks are judged together when the
            // button is pressed, and the first option then stands for the whole answer.
            var option = Offer(round, block, at, isRight: round.Options.Count == 0, sorting);
            // The order matters: the controller takes target 0 as the left box and target 1 as the
            // right one.
            option.Record.targetObjData = [.. boxes.Select(box => new TargetObjData { targetObject = box })];
            round.Turns.Add(new Turn(Move.Drag(option.Object, boxes[block == ToyBlocks.Blue ? 1 : 0])));
        }
        // The last block is blue, so its wrong move puts four blocks in the left box and leaves
        // two in the right, which LiesRightly rejects once the button is tapped.
        round.Turns[^1] = round.Turns[^1] with
        {
            Wrong = Move.Drag(round.Options[^1].Object, boxes[0]),
            HandIn = Move.Tap(Button),
        };
        round.Turns.Add(new Turn(Move.Tap(Button)));
        // No places are passed, since those inside the boxes are bare positions with no picture to
        // fade.
        HopWhenDone(round, round.Options, []);

        // Pairs the left box with the right choice, as if the yellow blocks lay there. The
        // controller sets the flags anew from where they really lie.
        foreach (var (box, choice) in boxes.Zip([question.Lesson.Right[0], question.Lesson.Wrong[0]]))
        {
            var size = box.Picture().LocalBounds.Size;
            var answer = stage
                .Prop(Props.Frame(390, 240, Hue.White), box.Position, parent: question.Group)
                .AsOption(new Game263_InteractionOverride { objInteractionType = InteractionType.GreenButton });
            stage
                .Prop(Marks.Around(size), box.Position, parent: answer, order: 1)
                .Named(nameof(OptionPart.Mark))
                .Hidden();
            question.Offer(answer, choice, isRight: box == boxes[0]);
        }
        question.TapsItsAnswer();
        return new(PlacesIn(boxes[0]), PlacesIn(boxes[1]));

        SceneObject Crate(float x) =>
            stage.DropZone(new Vector2(x, BoxLevel + 1.3f), stage.Furniture.Board(360, 210), size: 4.5f, sorting);

        // The lower row fills first, and has room for all of one kind.
        static SceneObject[] PlacesIn(SceneObject box)
        {
            // Six places in rows of three. OrderBy is stable, so sorting by height puts the lower
            // row first and keeps the grid's order within a row.
            var places = Layout.Grid(3, Bounds.Around(box.Position, new Vector2(4.1f, 2.3f))).Places(BlockCount, 0);
            return
            [
                .. places
                    .OrderBy(place => place.Y)
                    .Select(place => new SceneObject("Place in a box", box) { Position = place }),
            ];
        }
    }

    public Opp4Info Stack(StagedRound round)
    {
        var pattern = Blocks(Tower);
        // Centre of a level: level 0 is at -2.6 and level 5 at -2.6 + 5 * 1.03 = 2.55.
        Vector2 Level(float x, int level) => new(x, TowerFoot + BlockHeight * level);
        foreach (var (level, block) in pattern.Index())
            stage.Prop(block, Level(-4, level), parent: round.Group);
        // Each slot is drawn above the one below it. StackPlace hands that order on to the block
        // that is put there.
        SceneObject[] levels =
        [
            .. pattern.Select((_, level) => Slot(Level(-1.6f, level), round.Group, order: 1 + level)),
        ];

        foreach (var x in (float[])[-4, -1.6f])
            stage.Prop(Props.Shadow(), Level(x, 0) - Vector2.UnitY * BlockHeight / 2, 1.9f, round.Group, order: -6);
        // One object spans all six levels, so a drop anywhere on the column counts, and a press on
        // it can be passed to the top block.
        var stack = new SceneObject("Stack", round.Group)
        {
            Position = (levels[0].Position + levels[^1].Position) / 2,
            Tag = Scenery.PointerOnly,
        };
        stack.Add(new BoxCollider { Size = new(BlockWidth, BlockHeight * BlockCount) });
        stack.Add(new Game263_InteractionOverride { objInteractionType = InteractionType.TargetObj });
        // Paired with the pattern by index, so a block's id is also its level in the finished
        // tower. ShowAnswer depends on that; the homes may be moved, but the blocks must be
        // offered from the foot up.
        Vector2[] homes =
        [
            new(2.9f, -2),
            new(1.2f, -2),
            new(1.2f, -3.4f),
            new(4.6f, -3.4f),
            new(2.9f, -3.4f),
            new(4.6f, -2),
        ];
        foreach (var (block, at) in pattern.Zip(homes))
        {
            var option = Offer(round, block, at, isRight: round.Options.Count == 0);
            option.Record.targetObjData = [new() { targetObject = stack }];
            round.Turns.Add(new Turn(Move.Drag(option.Object, stack)));
        }
        round.Turns.Add(new Turn(Move.Tap(Button)));
        HopWhenDone(round, round.Options, levels, step: 0);
        round.Correct.Before.Effect(Fx.Confetti, levels[BlockCount / 2], 1.5f);
        // The names come from NameOf, as do those that Offer gives the blocks, so the controller
        // can compare the two directly.
        return new(levels, [.. pattern.Select(NameOf)]);
    }

    public void Gap(StagedRound round)
    {
        // Indices from zero into the letters below: index 3 is a Y and index 6 the last B.
        const int YellowGap = 3;
        const int BlueGap = 6;
        const double FollowTime = 0.6;
        var (pattern, places) = (Blocks("BYBYBYB"), Shelf(round, BlueGap + 1));
        var row = pattern
            .Select((block, place) => stage.Prop(block, places[place], parent: round.Group, order: 2))
            .ToArray();
        // The gap at the end is the right target. The one in the middle belongs to the yellow
        // block and counts as a wrong drop for the blue one.
        var (target, IncorrectTargetObj) = (Opening(BlueGap), Opening(YellowGap));
        var rug = OnTheRug(2);
        var option = Offer(round, ToyBlocks.Blue, rug[0], isRight: true);
        // The yellow one lies beside it, and follows by itself unless the child has put it there.
        row[YellowGap].Position = rug[1];
        row[YellowGap].Touchable().Add(new OtherBlock { Gap = IncorrectTargetObj });
        row[BlueGap].Hidden();
        option.DropsOn([target, IncorrectTargetObj], target, row[BlueGap], round.Correction(Patter.TryAgain));
        round.Turns.Add(new Turn(Move.Drag(option.Object, target), Move.Drag(option.Object, IncorrectTargetObj)));
        // The blue block in the row replaces the openings, then the yellow one travels to its
        // place. The wait equals its travel time, so the hops start only once the row is complete.
        var solved = round
            .Solved.Before.Fade(target, 0)
            .Fade(IncorrectTargetObj, 0)
            .Show(row[BlueGap])
            .Move(row[YellowGap], places[YellowGap], FollowTime, hop: 1)
            .Wait(FollowTime);
        foreach (var block in row)
            solved.Play(block, Motions.Hop).Wait(0.15);

        SceneObject Opening(int place)
        {
            var slot = Slot(places[place], round.Group).Touchable();
            // The opening only receives drops; it must not take presses meant for the blocks.
            slot.Require<Collider>().TakesPointer = false;
            return slot;
        }
    }

    /// <summary>In the end, the sorted rows and the tower stand on the rug, in front of the pattern.</summary>
    public static void ShowsAllBuilt(Stage stage)
    {
        const int Step = 82;
        var tower = Composed.Painted(
            "tower of toy blocks",
            104,
            BlockCount * Step,
            canvas =>
            {
                // Offsets run from +205 for level 0 to -205 for level 5. Each block is drawn 2
                // taller than the step, so neighbours overlap without a seam.
                foreach (var (level, block) in Blocks(Tower).Index())
                    canvas.DrawFitted(block, Composed.Around(0, ((BlockCount - 1) / 2f - level) * Step, 104, Step + 2));
            }
        );
        stage.Reunites(
            [Art.Things.Groups.Line(Sprites("BBB")), tower, Art.Things.Groups.Line(Sprites("YYY"))],
            level: -3.35f,
            step: 2.8f,
            size: 3.2f,
            isToScale: true
        );

        static Sprite[] Sprites(string letters) => [.. Blocks(letters).Select(block => block.Sprite)];
    }

    /// <summary>
    /// Turns letters into blocks by their position in "BYR". Any other letter gives index -1 and
    /// throws.
    /// </summary>
    private static Thing[] Blocks(string letters) =>
        [
            .. letters.Select(letter =>
                ((Thing[])[ToyBlocks.Blue, ToyBlocks.Yellow, ToyBlocks.Red])["BYR".IndexOf(letter)]
            ),
        ];

    /// <summary>
    /// Blue gets the controller's BlueName, because the controller tells the kinds apart by
    /// comparing object names with it.
    /// </summary>
    private static string NameOf(Thing block) => block == ToyBlocks.Blue ? BlueName : block.English.Name;

    private static Vector2[] OnTheRug(int count) => Layout.Row(y: -3.1f, width: 9.8f).Places(count, 0);

    /// <summary>What was built is glad, and its marked places are no longer seen under it.</summary>
    /// <param name="step">Seconds from one block to the next; a tower hops as a whole.</param>
    private static void HopWhenDone(
        StagedRound round,
        IEnumerable<StagedOption> options,
        SceneObject[] places,
        double step = 0.1
    )
    {
        foreach (var place in places)
            round.Correct.Before.Fade(place, 0, 0.1);
        foreach (var option in options)
            round.Correct.Before.Play(option.Object, Motions.Hop).Wait(step);
    }

    private Vector2[] Shelf(StagedRound round, int places)
    {
        // Three places need 3 * 1.4 = 4.2 units, and the board is 0.8 wider than that.
        var width = places * (BlockWidth + 0.1f);
        stage.Shelf(
            (int)((width + 0.8f) * Screen.PixelsPerUnit),
            new Vector2(0, ShelfLevel),
            parent: round.Group,
            order: -8
        );
        // Block centres lie half a block above the shelf: 1.1 + 0.515 = 1.615.
        return Layout.Row(ShelfLevel + BlockHeight / 2, width).Places(places, 0);
    }

    private SceneObject Slot(Vector2 at, SceneObject parent, int order = -5) =>
        stage.Prop(stage.Furniture.Slot(102, 80), at, parent: parent, order: order);

    private StagedOption Offer(StagedRound round, Thing block, Vector2 at, bool isRight, SceneObject? parent = null)
    {
        // The id is read before the option is added to the round, so it counts from zero. It must
        // match GetObjID and the index into InitialPos.
        var thing = stage
            .Prop(block, at, parent: parent ?? round.Group)
            .AsOption(new Game263_InteractionOverride { id = round.Options.Count });
        // The shadow is a child of the block, so it travels and fades with it.
        stage
            .Prop(Props.Shadow(), at - Vector2.UnitY * (BlockHeight / 2 - 0.03f), 1.55f, thing, order: -1)
            .Add(new FadesWith { Leader = thing.Picture() });
        (thing.Name, thing.Layer) = (NameOf(block), Layout.PileLayer);
        return round.Offer(thing, Choices.Of(block), isRight);
    }
}
