using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game595;

/// <summary>A right answer changes the big option's picture, with a sparkle.</summary>
public sealed class Override_GP_Game_595_ChallengeController : HandLedController
{
    public required Sprite greenSprite;

    public required ParticleEmitter sparkleObj;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleSprites;

    public override PlayRules PlayRules { get; } = PlayRules.HandLedOnce with { StopsWiggles = StopsWiggles.All };

    protected override Sprite RightFrame => greenSprite;
    protected override bool BigOptionsStay => true;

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

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        ChangeCorrectSprite(middleSprites[ChallengeId - 1]);
    }
}
