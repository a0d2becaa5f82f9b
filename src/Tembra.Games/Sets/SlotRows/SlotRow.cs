/*
 * Builds the stage for the slot game from a lesson whose right choices are given in order. Build
 * derives the layout from the first round, makes one set of slots, pieces and button for all
 * rounds, and hands them to Game180_OverrideScript. Each round then gets a step that dresses the
 * pieces anew, and Write ties the game's fades and colliders to the round's speech. A piece's id
 * is its place in Jumbled(), which links pictures, orders and pieces, so rounds need as many
 * choices as the first and a stable jumbled order.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.SlotRows;

/// <summary>
/// Stages a game of putting pieces in order: numbered slots, the pieces under them and the green button. What the slots
/// hang on, such as a <see cref="Board"/>, is the scene's.
/// </summary>
/// <param name="Look">What the pieces sit on.</param>
public sealed record SlotRow(Func<Hue, Holder> Look)
{
    private const float WidestStep = 2.9f;
    private const float Gap = 0.25f;

    public float SlotLevel { get; init; } = 1.2f;
    public float HomeLevel { get; init; } = -2.4f;
    public float Width { get; init; } = 10.2f;
    public float Middle { get; init; }

    /// <summary>What a piece does when it is named as right.</summary>
    public AnimationClip Joy { get; init; } = Motions.Hop;

    /// <summary>Whether the places are as round as the pieces.</summary>
    public bool IsRound { get; init; }

    /// <summary>A piece's scale in a slot, and at home.</summary>
    public float ScaleInSlot { get; init; } = 0.86f;
    public float ScaleAtHome { get; init; } = 1;

    /// <summary>
    /// A board on two legs to go behind the slots. Sizes are in stage pixels, and its pivot is the board's middle.
    /// </summary>
    public static Sprite Board(int width, int height, int legs) =>
        Drawn.Sprite(
            $"board {width}x{height} on legs of {legs}",
            s =>
            {
                // The legs are drawn first, so the board hides their upper half. They run from its
                // middle to height / 2 + legs, so that legs is the length seen below the edge.
                s.Bold(Forms.Box(width / 2 - 70, 0, 22, height / 2 + legs, 6).Paired, Paints.Bark, 4);
                s.Bold(Forms.Box(-width / 2, -height / 2, width, height, 18), Paints.Timber, 5);
                // Leaves a rim of 12 on all sides, hence 24 less in width and height.
                s.Flat(Forms.Box(12 - width / 2, 12 - height / 2, width - 24, height - 24, 10), Paints.Linen);
            }
        );

    public void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag each one to its place.", "Arrastra todo a su lugar.");
        stage.NeverFadesOptions();
        stage.Keyboard = new StageKeyboard(new() { FollowsThings = true });

        var count = stage.Rounds[0].Lesson.Right.Count;
        // With the default width, three pieces would get 3.4 each and are held to 2.9, while five
        // get 2.04.
        var step = Math.Min(WidestStep, Width / count);
        // Divided by the scale at home, so that neighbors there are Gap apart once the scale is
        // applied.
        var size = (step - Gap) / ScaleAtHome;
        // Centers the row on Middle: three places at a step of 2.9 lie at -2.9, 0 and 2.9, and an
        // even count leaves the middle free.
        float[] columns = [.. Enumerable.Range(0, count).Select(place => Middle + step * (place - (count - 1) / 2f))];
        // The pixel size of a piece as it looks in a slot, with 7 to spare on each side. One hue
        // is measured for all, so Look must give holders of equal size whatever the hue.
        var room = Vector2.Round(Look(Hue.Blue).Sprite.Fitted(size, size).PixelSize * ScaleInSlot) + new Vector2(14);
        SceneObject[] slots =
        [
            .. columns.Select(
                (x, place) =>
                    stage
                        .DropZone(
                            new Vector2(x, SlotLevel),
                            Slot(stage, room, place + 1),
                            Math.Max(room.X, room.Y) / Screen.PixelsPerUnit
                        )
                        .Unseen()
            ),
        ];
        // The blue look only holds the place until a round's Prepare step puts in its own
        // pictures.
        var pieces = Array.ConvertAll(
            columns,
            x =>
                stage
                    .Prop(Look(Hue.Blue), new Vector2(x, HomeLevel), size)
                    .Unseen()
                    .AsOption(new Game180_InteractionManager())
        );
        var button = stage
            .GreenButton()
            .Unseen()
            .AsOption(
                new Game180_InteractionManager
                {
                    objInteractionType = Game180_InteractionManager.InteractionType.GreenButton,
                }
            );
        button.Add(
            new ObjPulse
            {
                invOmega = 0.9f,
                amplitude = 0.07f,
                shouldPulseOnAwake = false,
            }
        );

        // For each slot, the id of the piece that belongs there. If A, B, C is right and the
        // jumbled row is C, A, B, the order is 1, 2, 0. Equal choices would share the first one's
        // id.
        var orders = stage.Each(round =>
            round.Lesson.Right.Select(choice => round.Jumbled().IndexOf(choice)).ToArray()
        );
        // Rounds share the slot objects but get a TargetData each, so what lay in a slot in one
        // round is not carried into the next. The bottom area is centered one unit below the
        // pieces' home and starts switched off; PickUp turns it on.
        var game = stage.Controller(
            new Game180_OverrideScript
            {
                wrongAnsTime = stage.Each(round => round.Correction(Patter.TryAgain).Start),
                OppWiseTargetData = stage.Each(_ => new TargetData(slots)),
                OppWiseIDReq = [.. orders.Select(order => new objIdReq(order))],
                OppOptions = [.. pieces.Select(piece => new Game180_OverrideScript.OptionData(piece))],
                scaleInSlot = ScaleInSlot,
                scaleAtHome = ScaleAtHome,
                greenButton = button,
                objDropSfxClip = Sounds.Drop,
                bottomTargetObjCollider = new SceneObject("Bottom area", stage.Play)
                {
                    Position = new Vector2(0, HomeLevel - 1),
                }.Add(
                    new BoxCollider
                    {
                        Size = new(16, 3),
                        Enabled = false,
                        TakesPointer = false,
                    }
                ),
            }
        );

        // The pieces themselves in slot order, by round.
        var ordered = Array.ConvertAll(orders, order => Array.ConvertAll(order, id => pieces[id]));
        foreach (var round in stage.Rounds)
        {
            var looks = Mounting.All(
                [.. round.Jumbled().Select(choice => choice.Picture)],
                _ => Look(Hue.At(round.Number + stage.Scene.Number))
            );
            // Runs per round because the pieces are shared: the last round left them in slots, at
            // slot scale and with other pictures.
            round.Prepare(() =>
            {
                foreach (var (piece, look, x) in pieces.Zip(looks, columns))
                    (piece.Position, piece.Scale, piece.Picture().Sprite) = (
                        new Vector2(x, HomeLevel),
                        new Vector2(ScaleAtHome),
                        look.Whole.Fitted(size, size)
                    );
            });
            // The button stands for the right answer, as the row is judged only when it is
            // pressed.
            round.Offer(button, round.Lesson.Right[0], isRight: true);
            round.PutsInOrder(ordered[round.Index], slots, button, kept: count - 2);
            Write(round, game, ordered[round.Index]);
        }
    }

    private void Write(StagedRound round, Game180_OverrideScript game, SceneObject[] inOrder)
    {
        round
            .Question.Before.Signal(game.FadeInTargetSprites)
            .Signal(game.FadeInOptionSprites)
            .Signal(game.FadeInGreenButtonPartially);
        // The colliders come on only after the question, though the pieces are seen before it.
        round.Question.After.Signal(game.TurnOnTargetAndObjectCollider);
        // Without a clue at that index, the general reminder is used.
        if (!round.Lesson.IsInOrder)
            round.StillToDo = next => round.Lesson.Clues.ElementAtOrDefault(next) ?? round.Lesson.Reminder;
        // The pieces move in slot order, and the sounds count from 1, so the first slot plays
        // Count(1).
        foreach (var (place, piece) in inOrder.Index())
            round.Correct.Before.Play(piece, Joy).Sound(Sounds.Count(place + 1)).Wait(0.25);
        round.Solved.Speech.PicksOut(inOrder, round.Lesson.Explanation);
        round
            .Correct.After.Signal(game.FadeOutTargetSprites)
            .Signal(game.FadeOutOptionSprites)
            .Signal(game.FadeOutGreenButton);
    }

    /// <summary>
    /// Build has rounded the size to whole pixels, so the casts cut nothing off.
    /// </summary>
    private Sprite Slot(Stage stage, Vector2 size, int place) =>
        Mounting.Compose(
            stage.Furniture.Slot((int)size.X, (int)size.Y, IsRound),
            Lettering.Of(place, Palette.Text.WithAlpha(0.45f)),
            0.6f,
            Vector2.Zero
        );
}
