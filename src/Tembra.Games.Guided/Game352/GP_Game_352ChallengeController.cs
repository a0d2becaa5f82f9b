namespace Tembra.Games.Guided.Game352;

/// <summary>A card game in which the answer that completes a challenge takes away its first target.</summary>
public sealed class GP_Game_352ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Card with
        {
            Mouths = Mouths.FirstAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (answer.IsCorrect)
            answer.Option.targetObjData.FirstOrDefault()?.targetObject?.Active = false;
        base.FadeRemainingOptions(answer);
    }
}
