namespace Tembra.Games.Guided.Game102;

/// <summary>A drag game in which the target takes the picture of the option that is dropped on it.</summary>
public sealed class GP_Game_102_ChallengeController : ChallengeController
{
    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        if (!StaticGameValues.ShouldCorrectObjMoveToTarget)
            answer.Target?.spriteObject?.Picture().Sprite = answer.Data.optionSprite;
    }
}
