using Tembra.Games.Guided.Sets.PressedPictures;

namespace Tembra.Games.Guided.Game626;

/// <summary>Pictures in frames that keep their colour, until the right one turns green.</summary>
public sealed class Override_GP_Game_626_ChallengeController : PressedPictureController
{
    public void ApplyMouseOverEffect(int option) => PressOn(WiggleTarget(option)!);
}
