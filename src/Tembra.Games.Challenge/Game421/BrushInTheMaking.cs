namespace Tembra.Games.Challenge.Game421;

/// <summary>
/// The brush whose parts the child finds in any order. What she finds before the stick waits on the ground for it.
/// </summary>
internal sealed class BrushInTheMaking(Stage stage, StagedRound round, Vector2 place)
{
    private const float Ground = -1.1f;
    private const float Hop = 1.2f;

    /// <summary>The stick, the sponge on it and the yarn round both: how high up each is, and its size.</summary>
    private static readonly (float Height, float Size)[] Parts = [(0, 2.6f), (1.3f, 1.2f), (0.7f, 0.6f)];

    private readonly List<Action> waiting = [];
    private bool hasStick;

    /// <summary>Brings a part that has been found, as its section begins.</summary>
    public void Gather(Steps when, StagedOption option, int index)
    {
        var home = place + Parts[index].Height * Vector2.UnitY;
        var part = stage
            .Prop(option.Choice.Picture, option.Object.Position, Parts[index].Size, round.Group, order: 30 + index)
            .Hidden();
        if (index == 0)
        {
            var earth = stage.Prop(BrushArt.Earth, place - 1.3f * Vector2.UnitY, parent: round.Group, order: 40);
            when.Show(earth.Hidden()).Show(part).Signal(PutUpStick, "put up the stick");
            return;
        }

        var isYarn = option.Choice.Value == Pictures.Yarn;
        var joined = isYarn ? Binding(home, order: 30 + index) : part;
        when.Show(part).Signal(Bring, $"bring {part.Name}");
        if (isYarn)
            when.Wait(Tossing.Time);

        void PutUpStick()
        {
            hasStick = true;
            part.ArcTo(home, Hop, Tossing.Time).Then(() => waiting.ForEach(join => join()));
        }

        void Bring()
        {
            if (hasStick)
            {
                Join();
                return;
            }
            waiting.Add(Join);
            part.ArcTo(place + new Vector2(index == 1 ? -1.3f : 1.3f, Ground), Hop, Tossing.Time);
        }

        void Join() =>
            part.ArcTo(home, Hop, Tossing.Time)
                .Then(() =>
                {
                    part.Active = false;
                    joined.Active = true;
                });
    }

    /// <summary>The yarn once it is wound round the stick.</summary>
    private SceneObject Binding(Vector2 at, int order) =>
        stage
            .Prop(BrushArt.Binding, at, Parts[0].Size * BrushArt.BindingSize / Thing.Size, round.Group, order)
            .Hidden();
}
