namespace Tembra.Games.Guided.Game102;

/// <summary>A drag game in which the picture of a dropped option glides onto its target.</summary>
public sealed class GP_Game_102_ChallengeController : ChallengeController
{
    private const double GlideTime = 0.3;

    public override PlayRules PlayRules { get; } = PlayRules.Forgiving with { FliesToTarget = false };

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        if (answer.Target?.spriteObject is not { } placed)
            return;
        placed.Picture().Sprite = answer.Data.optionSprite;
        var place = placed.Position;
        placed.Position = answer.Object.Position;
        placed.MoveTo(place, GlideTime);
    }
}
