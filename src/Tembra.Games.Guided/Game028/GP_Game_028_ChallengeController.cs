namespace Tembra.Games.Guided.Game028;

/// <summary>Every right drop fills the next slot of a row, and the option takes the slot's size on its way.</summary>
public sealed class GP_Game_028_ChallengeController : GuidedSlotsController
{
    public override PlayRules PlayRules { get; } = GuidedSlotsRules with { DemoOption = 0 };

    protected override void CarryToTarget(Answer answer)
    {
        if (
            StaticGameValues.ShouldCorrectObjMoveToTarget
            && answer.Option.targetObjData[latestOccupiedPos].spriteObject is { } slot
        )
            GlideAndLand(answer, slot.Position, slot.Scale);
        else
            Land(answer);
    }
}
