namespace Tembra.Games.Guided.Game587;

/// <summary>Framed options under a shadow, which a skip takes away with them.</summary>
public sealed class Override_GP_Game_587_ChallengeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public required IReadOnlyList<SpriteRenderer> ShadowSR;

    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 1,
            PointingTime = Wiggler.ShakeTime,
            WiggleTime = 0.3,
            HintTime = 0.65,
            RevealsOptions = false,
        };

    protected override void OnAnswerSeen(int challenge) => Fade(ShadowSR[challenge - 1], 0);
}
