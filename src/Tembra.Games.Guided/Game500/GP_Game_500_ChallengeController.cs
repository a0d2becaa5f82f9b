using Tembra.Games.Guided.Game499;

namespace Tembra.Games.Guided.Game500;

/// <summary>Options around a middle picture, of which the right one turns yellow.</summary>
public sealed class GP_Game_500_ChallengeController : GP_Game_499_ChallengeController
{
    /// <summary>By option.</summary>
    public required Sprite[] optionYellowSprites;

    public void FadeOutOptionSprites() => FadeAllOptions(FadeSpeed);

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();

    protected override void OnCorrect(Answer answer) =>
        answer.Object.Picture().Sprite = optionYellowSprites[answer.Index];
}
