namespace Tembra.Games.Drawing.Painting.Counting;

/// <summary>Tells the controller of a tap on its object, which it knows by its name.</summary>
public abstract class ObjectInteractionHandler : Tappable
{
    protected ObjectInteractionHandler() => Sound = null;

    public override bool IsOpen => Enabled && Owner.Require<Collider>().Enabled;

    protected override void Act() => Log.Info($"{GetInteractedObjectID(Owner.Name, Owner)}");

    /// <returns>The opportunity that it belongs to, from 0; -1 for none.</returns>
    private static int GetInteractedObjectID(string name, SceneObject thing)
    {
        var game_490_cc = World.Find<CountingController>()!;
        (string Word, Action<SceneObject> Click)[] kinds =
        [
            ("Boat", game_490_cc.OnOppor1Click),
            ("Bird", game_490_cc.OnOppor2Click),
            ("Fish", game_490_cc.OnOppor3Click),
            ("Stick", game_490_cc.OnOppor4Click),
            ("Kite", game_490_cc.OnOppor5Click),
        ];
        var id = Array.FindIndex(kinds, kind => name.Contains(kind.Word));
        if (id >= 0)
            kinds[id].Click(thing);
        return id;
    }
}
