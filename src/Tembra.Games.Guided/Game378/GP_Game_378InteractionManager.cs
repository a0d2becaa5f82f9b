namespace Tembra.Games.Guided.Game378;

/// <summary>An option, or the orange pile: a block that is let go anywhere else flies to its place.</summary>
public sealed class GP_Game_378InteractionManager : PileOption<GP_Game_378ChallengeController>
{
    protected override bool HasCube => Game.orangePileCollider.Enabled && !Cube.Require<TransformAnimation>().startAnim;
    protected override SceneObject Cube => Game.orangeBlock;

    protected override void LetGo(SceneObject cube)
    {
        if (cube.Touches(Owner))
            cube.Picture().Enabled = false;
        else
            Game.AddCube();
    }
}
