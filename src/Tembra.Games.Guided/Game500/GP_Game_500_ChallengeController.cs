/*
 * Extends the middle-object play with a yellow sprite for the right option, looked up by its
 * index, and a fade-out of all options that the scene can signal; an answer stops all wiggles.
 */
using Tembra.Games.Guided.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game500;

/// <summary>The right option turns yellow.</summary>
public sealed class GP_Game_500_ChallengeController : MiddleObjectController
{
    /// <summary>By option.</summary>
    public required Sprite[] optionYellowSprites;

    public void FadeOutOptionSprites() => FadeAllOptions(FadeSpeed);

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();

    protected override void OnCorrect(Answer answer) =>
        answer.Object.Picture().Sprite = optionYellowSprites[answer.Index];
}
