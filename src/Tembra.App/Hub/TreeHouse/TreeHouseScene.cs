namespace Tembra.App.Hub.TreeHouse;

/// <summary>The tree house. It is one scene, built in the language of the child who plays.</summary>
public sealed class TreeHouseScene : SceneRecipe
{
    public override string Name => Constants.TREEHOUSE_SCENE;

    public override void Build()
    {
        var set = new TreeHouseSet(PlayingChild.Language);
        set.Stage.Root.Add(new TreeHouseState(set));
    }
}
