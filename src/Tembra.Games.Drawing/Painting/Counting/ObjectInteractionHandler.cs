namespace Tembra.Games.Drawing.Painting.Counting;

/// <summary>Tells the controller of a tap on its object.</summary>
public abstract class ObjectInteractionHandler : Tappable
{
    /// <summary>The opportunity that it belongs to, from 0.</summary>
    public required int Opportunity;

    protected ObjectInteractionHandler() => Sound = null;

    public override bool IsOpen => Enabled && Owner.Require<Collider>().Enabled;

    protected override void Act()
    {
        var game = World.Find<CountingController>()!;
        Action<SceneObject>[] clicks =
        [
            game.OnOppor1Click,
            game.OnOppor2Click,
            game.OnOppor3Click,
            game.OnOppor4Click,
            game.OnOppor5Click,
        ];
        clicks[Opportunity](Owner);
    }
}
