namespace Tembra.Games.Guided.Game352;

/// <summary>A card game in which the answer that completes a challenge takes away its first target.</summary>
public class GP_Game_352ChallengeController : GuidedController
{
    protected static readonly PlayRules GPGame352Rules = PlayRules.Card with
    {
        Mouths = Mouths.FirstAtEnd,
        WrongWiggle = WiggleMoment.AfterScore,
        WigglesBelow = 3,
    };

    public override PlayRules PlayRules => GPGame352Rules;

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (answer.IsCorrect)
            answer.Option.targetObjData.FirstOrDefault()?.targetObject?.Active = false;
        base.FadeRemainingOptions(answer);
    }
}
