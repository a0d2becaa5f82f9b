/*
 * Sets up rounds in which one of four ice blocks fills the gap of a bridge. All rounds share a
 * single drop zone, which is moved to the current gap whenever a round is prepared. The visibility
 * flags of each round decide which blocks the controller shows, and the loop in Build changes them
 * as the round is solved.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.RowsBefore;

namespace Tembra.Games.Challenge.Game179;

/// <summary>
/// On the ice, the child drags the missing number into the gap of a bridge, and a penguin hops across.
/// </summary>
public sealed class Game179Scene() : ChallengeScene(179, Setting.Ice, new MissingNumber(level: 3))
{
    public override Sprite Icon => Pictures.Penguin;
    protected override Line Story =>
        new("The penguin's ice bridge has a gap in it!", "¡Al puente de hielo del pingüino le falta un bloque!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.Rules.timeoutType = TimeoutCategory.AutoComplete;
        stage.Controller(new Game_179_ChallengeController());
        // Created without a position, since the options need it as their target before any gap
        // exists. Prepare places it later.
        var zone = new SceneObject("Gap", stage.Play);
        zone.Add(new BoxCollider { Size = new(IceBridge.BlockSide), TakesPointer = false });
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.IceBlock,
                Size = new(2),
                Layout = Layout.Ground(y: -3.8f),
                Children = [],
                DropOn = [zone],
                LeavesPicture = false,
            }
        );
        stage.LayIceBridge();
        stage.LaysOutMended(Holders.IceBlock, size: 3, step: 3.7f);
        foreach (var round in stage.Rounds)
        {
            // The mended piece becomes the record's target object, and the dragged block itself
            // does not stay visible, so the two are not seen on top of each other.
            var (gap, mended) = stage.GapInBridge(round);
            (round.Right.Record.targetObjData[0].spriteObject, round.Right.Data.shouldStayVisible) = (mended, false);
            // The last bridge stays, though its answer may have been shown and cleared away.
            stage.Ending.Before.Hide(gap).Show(mended).Fade(mended, 1, 0);
            // The variable and the round's data refer to the same flags, so a later change to
            // shown is seen by whoever reads the data. All blocks start as visible.
            var shown = round.Data.optionVisibilityState = [.. round.Options.Select(_ => true)];
            round.Prepare(() =>
            {
                zone.Position = gap.Position;
                round.Options.ForEach(option => option.Object.Picture().Alpha = 1);
            });
            // Clears the flag of the right block only. If it is the third of four, the flags
            // become true, true, false, true, and the block is not shown among the options again.
            round.Correct.Before.Signal(
                () => shown[round.Options.IndexOf(round.Right)] = false,
                "keep the block in the bridge"
            );
        }
    }
}
