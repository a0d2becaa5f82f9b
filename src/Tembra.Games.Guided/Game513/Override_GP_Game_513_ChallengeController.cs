using Tembra.Games.Sets.Given;

namespace Tembra.Games.Guided.Game513;

/// <summary>Each option has a child for every challenge's picture, and after those the mark of a right answer.</summary>
public sealed class Override_GP_Game_513_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } = PlayRules.Given with { Cheer = PlayRules.Given.Cheer | Cheer.Mark };

    protected override Sprite? RightFrame => null;

    protected override int MarkChild => challengeInfoHolder.Count;

    public void FadeInOptionsAtStart()
    {
        foreach (var option in Options)
        {
            FadeInObjectGiven(ShownChild(option));
            FadeInOptionSprites(option);
        }
    }

    protected override SceneObject ShownChild(OptionDataContainer option) =>
        option.interactionObject.Children[ChallengeId - 1];

    protected override void Conceal(OptionDataContainer option)
    {
        var shown = ShownChild(option);
        Blank(shown.Picture());
        foreach (var child in option.interactionObject.Children)
            child.Active = child == shown;
    }
}
