using Tembra.Games.Sets.ThreePictures;

namespace Tembra.Games.Guided.Game523;

/// <summary>The three pictures change with each challenge.</summary>
public sealed class Override_GP_Game_523_ChallangeController : ThreePicturesController
{
    /// <summary>By challenge.</summary>
    public required MiddleOptions[] middleOptions;

    protected override void OnOptionsShown(int challenge) =>
        (middleOptions1.Sprite, middleOptions2.Sprite, middleOptions3.Sprite) = middleOptions[challenge - 1];
}

public sealed record MiddleOptions(Sprite middleSprites1, Sprite middleSprites2, Sprite middleSprites3);
