namespace Tembra.Games.Challenge.Game037;

/// <summary>
/// One picture shows what each question is about, and the options' colliders are made anew to fit their pictures.
/// </summary>
public sealed class Game037_SpriteChange : ChallengeController
{
    private const int LastOutlinedChallenge = 3;
    private const int LastBoxedChallenge = 5;

    public required SceneObject mainRefImageObject;

    /// <summary>The picture between questions, and then one for each challenge.</summary>
    public required Sprite[] objectSprites;

    public void ChangeSprite()
    {
        if (ChallengeId < objectSprites.Length)
            mainRefImageObject.Picture().Sprite = objectSprites[ChallengeId];
    }

    public void MakeNormalSprite() => mainRefImageObject.Picture().Sprite = objectSprites[0];

    protected override void OnChallengeEnding(int challenge) => MakeNormalSprite();

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        var thing = option.interactionObject;
        if (ChallengeId > LastBoxedChallenge || thing.Get<Collider>() is not { } old)
            return;
        var picture = thing.Picture().Sprite!;
        old.Destroy();
        thing.Add<Collider>(
            ChallengeId <= LastOutlinedChallenge ? PolygonCollider.Around(picture) : BoxCollider.Over(picture.Bounds)
        );
    }
}
