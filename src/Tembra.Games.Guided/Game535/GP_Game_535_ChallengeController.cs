using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game535;

/// <summary>Nothing hints, and a signal makes host and avatar vanish.</summary>
public sealed class GP_Game_535_ChallengeController : ObjectGivenController
{
    public required Sprite greanSprite;

    /// <summary>By challenge.</summary>
    public required Sprite[] oppBGSprietes;

    public required SceneObject HostCharacter;

    /// <summary>Both views of the avatar.</summary>
    public required SceneObject[] AvatarCharacter;

    public override int? FixedDemoOption => 1;

    protected override Sprite RightFrame => greanSprite;
    protected override Mouths Mouths => Mouths.BySignal;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.PassedUnderChallenge;

    public void FadeInOptionsAtStart()
    {
        foreach (var option in Options)
            Blank(option.interactionObject.Picture());
        FadeInAllOptions();
    }

    public void DeactivateCharacters()
    {
        foreach (var figure in AvatarCharacter.Append(HostCharacter))
            figure.Active = false;
    }

    protected override void Conceal(OptionDataContainer option) =>
        FrameOf(option).Sprite = oppBGSprietes[ChallengeId - 1];
}
