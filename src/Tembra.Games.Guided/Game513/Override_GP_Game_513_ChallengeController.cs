using Tembra.Games.Sets.Given;

namespace Tembra.Games.Guided.Game513;

/// <summary>Each option has a picture for every challenge, and the mark of a right answer.</summary>
public sealed class Override_GP_Game_513_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } = PlayRules.Given with { Cheer = PlayRules.Given.Cheer | Cheer.Mark };

    protected override Sprite? RightFrame => null;

    public void FadeInOptionsAtStart()
    {
        foreach (var option in Options)
        {
            FadeInObjectGiven(ShownChild(option));
            FadeInOptionSprites(option);
        }
    }

    protected override SceneObject ShownChild(OptionDataContainer option) =>
        option.interactionObject.InRound(ChallengeId)!;

    protected override void Conceal(OptionDataContainer option)
    {
        var shown = ShownChild(option);
        Blank(shown.Picture());
        option.interactionObject.ShowOnly(shown);
    }
}
