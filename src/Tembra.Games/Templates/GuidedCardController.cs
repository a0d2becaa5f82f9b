namespace Tembra.Games.Templates;

/// <summary>
/// A guided tap game played on the same few cards throughout: child 0 of a card marks it as right, and child n
/// is what it shows in challenge n.
/// </summary>
public class GuidedCardController : GuidedTapController
{
    protected override Cheer Cheer => Cheer.Card;
    protected override Reset Reset => Reset.Card;
}
