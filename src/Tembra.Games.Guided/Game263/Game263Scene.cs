/*
 * Stages a pattern game on a wagon. For each round, LineUp stands the units on the wagon, with the
 * missing piece cut from the last one and a drop slot in its place. Build then offers the blocks,
 * and the right one gives way to a bare picture scaled like its neighbours. In the ending, the
 * last parade is completed, and the earlier ones are rebuilt by repeating their first unit, which
 * has no gap.
 */
using SkiaSharp;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game263;

/// <summary>
/// In the playroom, a pattern of toys rides on a parade wagon, and the child drags the block that finishes it.
/// </summary>
public sealed class Game263Scene() : GuidedScene(263, Setting.Playroom, new Patterns(level: 1))
{
    /// <summary>
    /// Height of the wagon's deck, on which units, slot and placed answer all stand.
    /// </summary>
    private const float WagonLevel = 0.2f;
    private const int WagonHeight = 106;
    private const float Width = 9.4f;
    private const float SlotSize = 1.4f;
    private const double HopTime = 0.7;

    private static readonly Sprite Wagon = Drawn.Sprite(
        "parade wagon",
        s =>
        {
            s.Bold(Box(-404, -WagonHeight - 150, 8, 156, 4), Paints.Timber, 2);
            s.Bold(
                Polygon(-396, -WagonHeight - 148, -340, -WagonHeight - 130, -396, -WagonHeight - 110),
                Paints.Cherry,
                3
            );
            s.FlatWagon(0, 0, 830, WagonHeight, Paints.Cobalt);
        }
    );

    public override Sprite Icon => Pictures.Block;

    protected override Line Story =>
        new("Someone is missing at the end of the parade!", "¡Falta alguien al final del desfile!");

    protected override int RoundCount => GP_Game_263ChallengeController.Challenges;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        var game = stage.Controller(new GP_Game_263ChallengeController());
        // The wagon is drawn upwards from its base, so the base is lowered by the wagon's height,
        // converted from pixels to units, to bring the deck to WagonLevel.
        stage.Prop(Wagon, new Vector2(0, WagonLevel - WagonHeight / Screen.PixelsPerUnit), order: -12);
        foreach (var round in stage.Rounds)
        {
            var (units, slot, scale) = LineUp(stage, round);
            // Added once per round, because each round drops on its own slot. RightAt gives place
            // 2 in round 1, 1 in round 2 and 0 in round 3.
            stage.Options(
                new()
                {
                    OnHue = Holders.Block,
                    Layout = Layout.Ground(),
                    Size = new(2),
                    DropOn = [slot],
                    In = other => other == round,
                    FreshEachRound = true,
                    RightAt = number => 2 * number % 3,
                    Input = () => new GP_Game_263InteractionManager(),
                }
            );
            // It steps out of its block, to be like the others.
            var placed = round.Right.Record.targetObjData[0].spriteObject!;
            // Uses the row's own scale, so the answer matches the toys beside it, and stands on
            // its feet so that WagonLevel is where it touches the deck.
            placed.Picture().Sprite = Mounting.Resized(round.Right.Choice.Picture, scale).OnItsFeet();
            placed.Position = new Vector2(slot.Position.X, WagonLevel);
            stage.Ending.Before.Show(placed).Signal(() => placed.Picture().Alpha = 1, "complete the parade");
            // After a lost game the answer has to be shown here. Otherwise its active state is
            // left as it is.
            round.FillsGap(() =>
            {
                slot.Active = false;
                placed.Active |= stage.Game.IsLost;
            });
            // In round 1 the timeline itself carries the block to the slot. The wait equals the
            // hop, so block and placed picture change over on arrival.
            if (round.Number == 1)
                round
                    .Correct.Before.Move(round.Right.Object.Parent!, slot.Position, HopTime, hop: 1)
                    .Wait(HopTime)
                    .Hide(round.Right.Object.Parent!)
                    .Show(round.Right.Record.targetObjData[0].spriteObject!);
            foreach (var unit in units)
                round.Correct.After.Play(unit, Motions.Hop).Sound(Sounds.Drum).Wait(0.4);
            // Gives the controller the time to which it jumps after a right answer in challenge 2.
            round.Data.challangeData.challengeSpecialAnimTime = round.Correct.Start;
        }
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        // The parades before the last have got off, and line up in front of it.
        foreach (var (row, round) in stage.Rounds.SkipLast(1).Index())
            stage.Reunites(
                [Groups.Line([.. round.Lesson.Shown.Select(_ => round.Lesson.Shown[0])])],
                level: -2.35f - 1.3f * row,
                size: 6.4f
            );
    }

    /// <summary>What comes before the question mark. That is on the slot.</summary>
    private static Sprite WithoutGap(Sprite unit, Sprite missing)
    {
        // Works only if the missing piece is at the right end of the unit. With a unit 300 wide
        // and a piece 100 wide, the canvas is 200 wide and the unit is drawn from -100 to 200, so
        // its last 100 fall outside.
        var (whole, width) = (unit.PixelSize, unit.PixelSize.X - missing.PixelSize.X);
        return Composed.Painted(
            $"start of {unit.Name}",
            width,
            whole.Y,
            canvas => unit.Draw(canvas, SKRect.Create(-width / 2, -whole.Y / 2, whole.X, whole.Y))
        );
    }

    /// <summary>Stands the pattern's three units on the wagon, with a slot over the gap that ends the last.</summary>
    private static (SceneObject[] Units, SceneObject Slot, float Scale) LineUp(Stage stage, StagedRound round)
    {
        const float Apart = 0.15f;
        var shown = round.Lesson.Shown;
        Sprite[] row = [.. shown.SkipLast(1), WithoutGap(shown[^1], round.Lesson.Right[0].Picture)];
        // Fits the row to Width: three units leave 9.4 - 1.4 - 0.45 = 7.55 for the pictures, so a
        // total width of 10 gives a scale of 0.755. The third space is the one before the slot.
        var scale = (Width - SlotSize - Apart * row.Length) / row.Sum(unit => unit.Size.X);
        var left = -Width / 2;
        List<SceneObject> units = [];
        foreach (var unit in row.Select(unit => Mounting.Resized(unit, scale)))
        {
            // The pivot in the lower left corner lets left be the unit's edge and WagonLevel its
            // base.
            units.Add(stage.Prop(unit.WithPivot(0, 0), new Vector2(left, WagonLevel), parent: round.Group, order: -10));
            left += unit.Size.X + Apart;
        }
        // Takes back the space added after the last unit. With three units, left ends at 3.3 and
        // gap is 3.15, so the slot is centred at 4 and ends at 4.7, half of Width.
        var gap = left - Apart;
        var slot = stage.DropZone(
            new Vector2(gap + SlotSize / 2 + Apart, WagonLevel + SlotSize / 2),
            Cards.Blank(Hue.Blue).With(Choices.Gap),
            SlotSize,
            round.Group
        );
        return ([.. units], slot, scale);
    }
}
