namespace Tembra.Games.Guided.Game352;

/// <summary>A card game in which the answer that completes a challenge takes away its first target.</summary>
public class GP_Game_352ChallengeController : GuidedCardController
{
    protected override Mouths Mouths => Mouths.FirstAtEnd;
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwo;

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (answer.IsCorrect)
            answer.Option.targetObjData.FirstOrDefault()?.targetObject?.Active = false;
        base.FadeRemainingOptions(answer);
    }
}
