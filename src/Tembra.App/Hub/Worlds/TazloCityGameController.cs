using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Effects;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Art.Things;

namespace Tembra.App.Hub.Worlds;

/// <summary>Tazlo's street, with pigeons, a taxi, a truck, a cat and a piece of litter that belongs in the bin.</summary>
public sealed class TazloCityGameController() : ZoneGameController(Plan)
{
    private const double TaxiPassesAfter = 5;
    private const double TruckPassesAfter = 15;
    private const float CrossingTime = 2.05f;
    private static readonly Vector2 Crossing = Drawn.Step(-10, -204);

    private static readonly ZonePlan Plan = new(Zone.City, Realm.City, new("Tazlo's City", Homes.City))
    {
        Door = Art.Journey.Doors.Shop,
        DoorLevel = 490,
        Welcome = new("Hey there! I'm Tazlo. Welcome to the big city!", "¡Hola! Soy Tazlo. ¡Esta es la gran ciudad!"),
        Greetings =
        [
            new("Hey, you're back!", "¡Qué bien, volviste!"),
            new("The city is busy today!", "¡Hoy hay mucho movimiento en la ciudad!"),
        ],
        Chat =
        [
            new("Always look both ways before you cross.", "Mira siempre a los dos lados antes de cruzar."),
            new("Can you put the paper in the trash can?", "¿Puedes poner el papel en el bote de basura?"),
            new("Do you like my red cap?", "¿Te gusta mi gorra roja?"),
        ],
    };

    private static readonly Line[] TidyRemarks =
    [
        new("Thank you for keeping our city clean!", "¡Gracias por mantener limpia nuestra ciudad!"),
        new("Great shot!", "¡Buen tiro!"),
    ];

    private static readonly Line PigeonCrosses = new(
        "That pigeon uses the crosswalk!",
        "¡Esa paloma cruza por el paso de peatones!"
    );

    private static readonly AnimationClip PigeonHop = PropMoves.Hop("Pigeon_Hop", height: 0.35f);
    private static readonly AnimationClip Waddle = PropMoves.Wiggle("Pigeon_RoadCross", 9, beats: 13);
    private static readonly AnimationClip CarPassBy = PropMoves.Lap("CarPassBy", Drawn.OnStage(520, 0).X, 3.2f);
    private static readonly AnimationClip TruckPassBy = PropMoves.Lap("TruckPassBy", Drawn.OnStage(990, 0).X, 4.5f);
    private static readonly AnimationClip Stretch = PropMoves.Wiggle("Stretch", 6, beats: 4);

    private Touchable taxi = null!;
    private Touchable truck = null!;

    protected override void OnStart()
    {
        base.OnStart();
        if (isRocketPartAchieved)
            return;
        After(TaxiPassesAfter, () => PassBy(taxi, CarPassBy));
        After(
            TruckPassesAfter,
            () =>
            {
                if (!IsLeaving)
                    PassBy(truck, TruckPassBy);
            }
        );
    }

    protected override void Furnish()
    {
        truck = Stage.Prop("Truck", Pictures.Truck.Standing(150), 990, 596, TruckPassBy);
        taxi = Stage.Prop("Taxi", Pictures.Taxi.Standing(150).WithPivot(0.5f, 0.02f), 520, 636, CarPassBy);
        Add(truck, () => Honk(truck, TruckPassBy, Sounds.Horn));
        Add(taxi, () => Honk(taxi, CarPassBy, Sounds.Beep));
        Add(Stage.Prop("Cat", Pictures.Cat.Standing(104), 1120, 336, Stretch), Stretch.Name, Sounds.Meow);
        AddPigeons();
        AddLitter();
    }

    private static bool IsUnderWay(Touchable vehicle) => vehicle.Owner.Require<Animator>().CurrentState is not null;

    private static void PassBy(Touchable vehicle, AnimationClip lap)
    {
        if (!IsUnderWay(vehicle))
            vehicle.Trigger(lap.Name);
    }

    private void Honk(Touchable vehicle, AnimationClip lap, AudioClip horn)
    {
        if (IsUnderWay(vehicle))
            Stage.Sound(horn);
        else
            PlayAnimationWithAudio(vehicle, lap.Name, horn, NoWords);
    }

    private void AddPigeons()
    {
        var sprite = Drawn.Sprite("Pigeon", WorldProps.Pigeon);
        var walker = Stage.Prop("Pigeon 1", sprite, 276, 712, PigeonHop, Waddle);
        var friend = Stage.Prop("Pigeon 2", sprite, 400, 200, PigeonHop);
        Add(friend, PigeonHop.Name, Sounds.Coo);
        Add(Stage.Prop("Pigeon 3", sprite, 900, 200, PigeonHop).Mirrored(), PigeonHop.Name, Sounds.Coo);

        var crossing = Remark(PigeonCrosses, after: 0.6);
        Add(
            walker,
            () =>
            {
                PlayAnimationWithAudio(walker, Waddle.Name, Sounds.Coo, crossing);
                walker.Owner.MoveBy(Crossing, CrossingTime).Ease(Ease.Linear).Then(Greet);
                walker.Touched = () => PlayAnimationWithAudio(walker, PigeonHop.Name, Sounds.Coo, NoWords);
            }
        );

        void Greet()
        {
            if (!IsLeaving)
                friend.Trigger(PigeonHop.Name);
        }
    }

    private void AddLitter()
    {
        var bin = Stage.Picture("Dustbin", Drawn.Sprite("Dustbin", WorldProps.Dustbin), 1010, 740);
        var opening = bin.Add(
            new BoxCollider
            {
                Size = new(1.3f, 1.7f),
                Offset = new(0, 0.85f),
                TakesPointer = false,
            }
        );
        var sheet = Stage.Picture(
            "Paper",
            Drawn.Sprite("Paper", WorldProps.CrumpledPaper),
            760,
            690,
            SortingLayer.Foreground
        );
        var fall = new AnimationClip("Gone", 0.25f, ClipEnd.Hold).Scale("", (0, 1), (0.25f, 0));
        sheet.Add(new Animator { States = new AnimationSet().With(fall) });
        var paper = Stage.Touch(sheet, default, new Draggable { target = opening, audio = Stage.Audio });
        var remarks = Remarks(TidyRemarks);
        Add(paper, reaction: null);
        paper.Delivered = () =>
        {
            Fx.Poof.PlayAt(opening.Bounds.Center + Vector2.UnitY / 2, 0.7f);
            Fx.Sparkle.PlayAt(opening.Bounds.Center);
            bin.Play(PropMoves.Nudge);
            PlayOnce(paper, fall, Sounds.Fanfare, Chance.Pick(remarks));
        };
    }
}
