using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game574;

namespace Tembra.Games.Guided.Game575;

/// <summary>The question's picture is a big option that takes no tap. It is bright at each start, and dims in a skip.</summary>
public sealed class Override_GP_Game_575_ChallengeController : ThreeFramesController
{
    public const int ChallengeCount = 3;

    /// <summary>By challenge.</summary>
    public required Sprite[] frameSprites;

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
}
