/*
 * Furnishes the farm world and says how each thing in it answers a touch. The static part holds
 * the plan handed to the base class, the spoken lines and the animation clips. Furnish then places
 * every prop with its clip and, through Add, ties it to a handler. The handlers pass the touched
 * prop, a clip, a sound and sometimes a remark to the playing methods of the base class. A prop
 * must be given the same clip that its handler asks for, since most handlers name it only by its
 * name.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Journey;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Art.Things;

namespace Tembra.App.Hub.Worlds;

/// <summary>
/// Borro's farm, with a tractor that drives off, hens, a rooster, two horses and an apple in each tree.
/// </summary>
public sealed class BorroFarmGameController() : ZoneGameController(Plan)
{
    private static readonly ZonePlan Plan = new(Zone.Farm, Realm.Farm, new("Borro's Farm", Homes.Farm))
    {
        Door = Art.Journey.Doors.Shed,
        Welcome = new("Howdy! I'm Borro. Welcome to my farm!", "¡Hola! Soy Borro. ¡Esta es mi granja!"),
        Greetings =
        [
            new("Howdy, partner!", "¡Qué gusto verte!"),
            new("The animals missed you!", "¡Los animales te extrañaron!"),
        ],
        Chat =
        [
            new("My long ears hear everything!", "¡Mis orejas largas lo oyen todo!"),
            new("Can you count my hens?", "¿Puedes contar mis gallinas?"),
            new("Apples are my favorite snack.", "Las manzanas son mi comida favorita."),
        ],
    };

    private static readonly Line[] TractorRemarks =
    [
        new("Off to the fields!", "¡Se va al campo!"),
        new("My tractor has big wheels and small wheels.", "Mi tractor tiene ruedas grandes y ruedas pequeñas."),
    ];

    private static readonly Line LeftApple = new("A juicy red apple!", "¡Una manzana roja y jugosa!");
    private static readonly Line RightApple = new("That one is for the horses.", "Esa es para los caballos.");

    /// <summary>
    /// Shakes on the spot until 0.3, then rolls off to the left while it shrinks to 0.6, and fades
    /// out from 2.4 to 3. Hold keeps it gone at the end. The shaking fills the clip, as 0.12 × (24
    /// + 1) = 3.
    /// </summary>
    private static readonly AnimationClip TractorOut = new AnimationClip("B_Tractor_Out", 3, ClipEnd.Hold)
        .Rotate("", PropMoves.ToAndFro(0.12f, 2, 24))
        .Eased(Ease.InQuad)
        .Move("", (0.3f, 0, 0), (3, -2.2f, 0.1f))
        .Scale("", (0.3f, 1), (3, 0.6f))
        .Fade("", (2.4f, 1), (3, 0));

    private static readonly AnimationClip HenHop = PropMoves.Hop("Hen_Hop2");
    private static readonly AnimationClip HeadShake = PropMoves.Wiggle("Horse_HeadShake", 7);

    /// <summary>
    /// Leans back and stretches by 0.3, holds that pose until 1.1 for the length of the crow, and
    /// is upright again at 1.4.
    /// </summary>
    private static readonly AnimationClip Crow = new AnimationClip("Rooster_CuckODoodle", 1.4f)
        .Rotate("", (0, 0), (0.3f, -16), (1.1f, -16), (1.4f, 0))
        .Stretch("", (0, 1, 1), (0.3f, 1.05f, 1.2f), (1.1f, 1.05f, 1.2f), (1.4f, 1, 1));

    /// <summary>The apple falls, and a new one grows in its place.</summary>
    private static readonly AnimationClip AppleFall = new AnimationClip("AppleTree_FallOut", 2.6f)
        .Fade("", (1.3f, 1), (1.7f, 0), (1.9f, 0), (2, 1))
        .Scale("", (1.8f, 1), (1.8f, 0), (1.9f, 0), (2.6f, 1))
        .Eased(Ease.OutBounce)
        .Move("", (0, 0, 0), (0.9f, 0, -2.1f), (1.8f, 0, -2.1f), (1.8f, 0, 0));

    /// <summary>
    /// Empty until Furnish fills it. PlayTractorAnimations picks from it, so it must be filled
    /// before the tractor can be touched.
    /// </summary>
    private Segment[] tractorAudioList = [];

    protected override void Furnish()
    {
        Stage.DriftClouds(from: 400, to: 960);
        tractorAudioList = Remarks(TractorRemarks);
        Add(
            Stage.Prop("Tractor", Pictures.Tractor.Standing(124), 440, 314, TractorOut).InTheDistance(),
            PlayTractorAnimations
        );
        Add(Stage.Prop("Rooster", Pictures.Rooster.Standing(100), 640, 334, Crow), RoosterAnimations);
        // The two horses share one clip and one handler; the first is mirrored so that they do not
        // face the same way.
        Add(Horse(1, 112, 800, 318).Mirrored(), HorseAnimations);
        Add(Horse(2, 124, 950, 326), HorseAnimations);
        Add(Chicken(1, 92, 370, 706).Mirrored(), WhiteChickenAnimations);
        Add(Chicken(2, 84, 560, 716), WhiteChickenAnimations);
        Add(Chicken(3, 92, 900, 710), WhiteChickenAnimations);
        // Written once here and not inside the handlers, so that each touch replays the same
        // segment instead of writing another to the script.
        var (leftAppleTree, rightAppleTree) = (Remark(LeftApple), Remark(RightApple));
        Add(Apple(1, 190), apple => AppleAnimations(apple, leftAppleTree));
        Add(Apple(2, 1096), apple => AppleAnimations(apple, rightAppleTree));
    }

    /// <summary>
    /// The number becomes part of the name, which keeps the props of one kind apart. The same holds
    /// for the hens and the apples.
    /// </summary>
    private Touchable Horse(int number, float size, float x, float y) =>
        Stage.Prop($"Horse {number}", Pictures.Horse.Standing(size), x, y, HeadShake).InTheDistance();

    private Touchable Chicken(int number, float size, float x, float y) =>
        Stage.Prop($"Chicken {number}", Pictures.Hen.Standing(size), x, y, HenHop);

    /// <summary>
    /// AppleFall drops the apple by 2.1 until 0.9 and fades it out by 1.7. Two keys at the same
    /// time, 1.8, make it jump back to the branch at size 0, unseen, and from 1.9 to 2.6 it grows
    /// to full size. The clip ends as it began, so the apple can fall again.
    /// </summary>
    private Touchable Apple(int number, float x) =>
        Stage.Prop($"Apple {number}", Pictures.Apple.Standing(62), x, 326, AppleFall);

    /// <summary>
    /// Uses PlayOnce, unlike the other props, because TractorOut leaves the tractor faded out at
    /// its end. One of the remarks is picked at random for the drive.
    /// </summary>
    private void PlayTractorAnimations(Touchable tractor) =>
        PlayOnce(tractor, TractorOut, Sounds.Engine, Chance.Pick(tractorAudioList));

    private void WhiteChickenAnimations(Touchable hen) => PlayAnimationWithAudio(hen, HenHop.Name, Sounds.Cluck);

    private void RoosterAnimations(Touchable rooster) => PlayAnimationWithAudio(rooster, Crow.Name, Sounds.Crow);

    private void HorseAnimations(Touchable horse) => PlayAnimationWithAudio(horse, HeadShake.Name, Sounds.Neigh);

    /// <summary>
    /// The remark comes in as a parameter because both apples share this handler, yet each has its
    /// own line.
    /// </summary>
    private void AppleAnimations(Touchable apple, Segment remark) =>
        PlayAnimationWithAudio(apple, AppleFall.Name, Sounds.Thud, remark);
}
