using Tembra.Games.Guided.Game575;

namespace Tembra.Games.Guided.Game595;

/// <summary>A right answer changes the big option's picture, with a sparkle.</summary>
public sealed class Override_GP_Game_595_ChallengeController : Override_GP_Game_575_ChallengeController
{
    public required ParticleEmitter sparkleObj;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleSprites;

    public void ChangeCorrectSprite(Sprite sprite)
    {
        foreach (var picture in BigPictures)
            picture.Sprite = sprite;
        sparkleObj.Play();
    }

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        ChangeCorrectSprite(middleSprites[answer.Challenge - 1]);
    }
}
