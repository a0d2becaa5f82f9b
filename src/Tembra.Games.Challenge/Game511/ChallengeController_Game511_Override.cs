namespace Tembra.Games.Challenge.Game511;

/// <summary>Wrenli watches the game, and waves at every right answer.</summary>
public sealed class ChallengeController_Game511_Override : ChallengeTapController
{
    public required AvatarController wrenli;

    public override PlayRules PlayRules { get; } =
        PlayRules.Celebration with
        {
            CelebrationTrigger = "Av_F_Celebration_1",
        };

    protected override void OnCorrect(Answer answer) => wrenli.PlayAnimation("F_HandWave 1");
}
