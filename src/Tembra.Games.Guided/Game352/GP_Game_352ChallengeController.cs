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

    /// <summary>The cloud goes, and the star behind it has its letter.</summary>
    protected override Task ShowAnswer()
    {
        var hidden = Options.First(option => option.IsCorrect).targetObjData[0];
        (hidden.targetObject!.Active, hidden.spriteObject!.Active) = (false, true);
        return base.ShowAnswer();
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (answer.IsCorrect)
            answer.Option.targetObjData.FirstOrDefault()?.targetObject?.Active = false;
        base.FadeRemainingOptions(answer);
    }
}
