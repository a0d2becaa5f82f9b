using Tembra.Games.Sets.Picnic;

namespace Tembra.Games.Guided.Game247;

/// <summary>
/// The picnic in the park with fewer pears, and a box whose lid lets the child peek at how many they are.
/// </summary>
public sealed class Game247Scene() : GuidedScene(247, Setting.Park, new CountOutToNumeral(level: 2, Pictures.Pear))
{
    public override Sprite Icon => Pictures.Pear;

    protected override Line Story => PicnicStaging.Story;

    protected override void Build(Stage stage) => stage.Picnic(WrongAnswerRule.Forgiven);
}
