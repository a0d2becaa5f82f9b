using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game574;
using Tembra.Games.Guided.Game575;

namespace Tembra.Games.Guided.Game595;

/// <summary>A right answer changes the big option's picture, with a sparkle.</summary>
public sealed class Override_GP_Game_595_ChallengeController : ThreeFramesController
{
    public const int ChallengeCount = 3;

    /// <summary>By challenge.</summary>
    public required Sprite[] frameSprites;

    public required ParticleEmitter sparkleObj;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleSprites;

    public override PlayRules PlayRules { get; } = PlayRules.HandLed with { Cheer = Cheer.Sound | Cheer.Reward, WrongAnswers = WrongAnswerRule.FailsUncounted };

    protected override IReadOnlyList<Sprite> ChallengeFrames => frameSprites;

    protected IEnumerable<SpriteRenderer> BigPictures =>
        BigOptions.Select(option => option.interactionObject.Picture());

    protected override void OnOptionsShown(int challenge)
    {
        foreach (var picture in BigPictures)
            picture.Color = Color.White;
        foreach (var option in Options.Except(BigOptions))
            FrameOf(option).Sprite = frameSprites[challenge - 1];
    }

    protected override void OnSkip(int challenge)
    {
        foreach (var picture in BigPictures)
            Fade(picture, effectManagerInstance.fadeValue);
    }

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
