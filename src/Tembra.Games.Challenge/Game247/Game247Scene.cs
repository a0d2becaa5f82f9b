using Tembra.Games.Sets.Picnic;

namespace Tembra.Games.Challenge.Game247;

/// <summary>
/// In the park, the child counts pears into a basket for the guests of a picnic.
/// </summary>
public sealed class Game247Scene() : ChallengeScene(247, Setting.Park, new CountOutToNumeral(level: 3, Pictures.Pear))
{
    public override Sprite Icon => Pictures.Pear;

    protected override Line Story => PicnicStaging.Story;

    protected override void Build(Stage stage) => stage.Picnic(WrongAnswerRule.FailsUncounted);
}
