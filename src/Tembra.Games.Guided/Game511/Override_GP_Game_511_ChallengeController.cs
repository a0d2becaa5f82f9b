using Tembra.Games.Guided.Hinting;
using Tembra.Games.Guided.Game567;

namespace Tembra.Games.Guided.Game511;

/// <summary>The picture in the right frame also swells slowly.</summary>
public sealed class Override_GP_Game_511_ChallengeController : FullMarksController
{
    public override int? HintedOption => 1;

    protected override double? GrowTime => 0.4;

    protected override double WrongWiggleTime => 0.6;

    protected override double HintWiggleTime => 0.75;

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Children[0];

    protected override SceneObject GrowTarget(Answer answer) => answer.Object.Children[0];
}
