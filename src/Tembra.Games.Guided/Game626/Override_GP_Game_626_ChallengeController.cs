using Tembra.Games.Sets.PressedPictures;

namespace Tembra.Games.Guided.Game626;

/// <summary>Pictures in frames that keep their colour, until the right one turns green.</summary>
public sealed class Override_GP_Game_626_ChallengeController : PressedPictureController
{
    /// <summary>The picture in each option.</summary>
    public required SceneObject[] optionFrames;

    protected override SceneObject[] OptionPictures => optionFrames;

    public void ApplyMouseOverEffect(SceneObject option) => PressOn(option);
}
